import { openStore } from '#/platform/key-value-store';
import type { SecureStore } from './types';

/** A stand-in for development: a browser has no encrypted store, so only demo accounts belong here. */
const store = openStore('DevelopmentSecureStore');

export const secureStore: SecureStore = {
  getItem: (key) => store.getString(key) ?? null,
  setItem: (key, value) => store.set(key, value),
  deleteItem: async (key) => store.delete(key),
  onChangeElsewhere: (listener) => globalThis.addEventListener?.('storage', listener),
};
