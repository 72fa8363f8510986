import * as SecureStorage from 'expo-secure-store';

import type { SecureStore } from './types';

export type { SecureStore };

export const secureStore: SecureStore = {
  getItem: (key) => SecureStorage.getItem(key),
  setItem: (key, value) => SecureStorage.setItem(key, value),
  deleteItem: (key) => SecureStorage.deleteItemAsync(key),
  onChangeElsewhere: () => {},
};
