import { keepRefused } from './keepRefused';
import type { KeyValueStore } from './types';

function browserStorage(): Storage | null {
  try {
    return globalThis.localStorage ?? null;
  } catch {
    return null;
  }
}

function write(key: string, value: string) {
  const storage = browserStorage();
  if (!storage) throw new Error('The browser keeps nothing');
  storage.setItem(key, value);
}

const remove = (key: string) => browserStorage()?.removeItem(key);

/** Over the browser's local storage, which may be full or switched off. */
export function openStore(id: string): KeyValueStore {
  const prefix = `oblune/${id}/`;
  const getAllKeys = () =>
    Object.keys(browserStorage() ?? {})
      .filter((key) => key.startsWith(prefix))
      .map((key) => key.slice(prefix.length));
  return keepRefused({
    getString: (key) => browserStorage()?.getItem(prefix + key) ?? undefined,
    set: (key, value) => write(prefix + key, value),
    delete: (key) => remove(prefix + key),
    clearAll: () => getAllKeys().forEach((key) => remove(prefix + key)),
    getAllKeys,
  });
}
