import * as SecureStorage from 'expo-secure-store';

import type { SecureStore } from './types';

export type { SecureStore };

/** Every request needs the tokens, and each time the phone's security chip would keep the whole app waiting. */
const known = new Map<string, string | null>();

export const secureStore: SecureStore = {
  getItem(key) {
    if (!known.has(key)) known.set(key, SecureStorage.getItem(key));
    return known.get(key) ?? null;
  },
  setItem(key, value) {
    // A refresh has ended the old tokens: where the phone can't keep the new ones, they hold as long as the app runs.
    known.set(key, value);
    SecureStorage.setItem(key, value);
  },
  deleteItem(key) {
    // On a full phone it fails, but is gone as long as the app runs.
    known.set(key, null);
    return SecureStorage.deleteItemAsync(key);
  },
  onChangeElsewhere: () => {},
};
