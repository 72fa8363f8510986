import type { KeyValueStore } from './types';

/** Values that the browser's storage refused to keep, by full key. */
const kept = new Map<string, string>();

function browserStorage(): Storage | null {
  try {
    return globalThis.localStorage ?? null;
  } catch {
    return null;
  }
}

function read(key: string): string | null {
  return kept.get(key) ?? browserStorage()?.getItem(key) ?? null;
}

function write(key: string, value: string) {
  try {
    const storage = browserStorage();
    if (!storage) throw new Error('The browser keeps nothing');
    storage.setItem(key, value);
    kept.delete(key);
  } catch {
    kept.set(key, value);
  }
}

function remove(key: string) {
  kept.delete(key);
  browserStorage()?.removeItem(key);
}

/** Over the browser's local storage. When that is full or switched off, values live as long as the page. */
export function openStore(id: string): KeyValueStore {
  const prefix = `oblune/${id}/`;
  const getAllKeys = () =>
    [...new Set([...Object.keys(browserStorage() ?? {}), ...kept.keys()])]
      .filter((key) => key.startsWith(prefix))
      .map((key) => key.slice(prefix.length));
  return {
    getString: (key) => read(prefix + key) ?? undefined,
    set: (key, value) => write(prefix + key, value),
    delete: (key) => remove(prefix + key),
    clearAll: () => getAllKeys().forEach((key) => remove(prefix + key)),
    getAllKeys,
  };
}
