import { createMMKV } from 'react-native-mmkv';

import { keepRefused } from './keepRefused';
import type { KeyValueStore } from './types';

export type { KeyValueStore };

export function openStore(id: string): KeyValueStore {
  const store = createMMKV({ id });
  return keepRefused({
    getString: (key) => store.getString(key),
    // Throws on a full phone.
    set: (key, value) => store.set(key, value),
    delete: (key) => void store.remove(key),
    clearAll: () => store.clearAll(),
    getAllKeys: () => store.getAllKeys(),
  });
}
