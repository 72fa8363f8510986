import { createMMKV } from 'react-native-mmkv';

import type { KeyValueStore } from './types';

export type { KeyValueStore };

export function openStore(id: string): KeyValueStore {
  const store = createMMKV({ id });
  return {
    getString: (key) => store.getString(key),
    set: (key, value) => store.set(key, value),
    delete: (key) => void store.remove(key),
    clearAll: () => store.clearAll(),
    getAllKeys: () => store.getAllKeys(),
  };
}
