import type { KeyValueStore } from './types';

/** Values that a full device refuses to store live as long as the app. */
export function keepRefused(store: KeyValueStore): KeyValueStore {
  const kept = new Map<string, string>();
  return {
    getString: (key) => kept.get(key) ?? store.getString(key),
    set(key, value) {
      try {
        store.set(key, value);
        kept.delete(key);
      } catch {
        kept.set(key, value);
      }
    },
    delete(key) {
      kept.delete(key);
      store.delete(key);
    },
    clearAll() {
      kept.clear();
      store.clearAll();
    },
    getAllKeys: () => [...new Set([...store.getAllKeys(), ...kept.keys()])],
  };
}
