import { openStore, type KeyValueStore } from '#/platform/key-value-store';

const userStore = openStore('MainUserDataStorage');
let isUserStorageLocked = false;

/** The signed-in user's store, emptied at sign-out. */
export const AppStorage: KeyValueStore = {
  ...userStore,
  set(key, value) {
    if (!isUserStorageLocked) userStore.set(key, value);
  },
};

/** While a sign-out runs, a late answer leaves no trace in the user's store. */
export function lockUserStorage(isLocked: boolean) {
  isUserStorageLocked = isLocked;
}

/** The device's store, which outlives a sign-out. */
export const DeviceStorage = openStore('DeviceStorage');

/** The same store for libraries that expect an asynchronous one. */
export const createAsyncStorage = (store: KeyValueStore) => ({
  getItem: async (key: string) => store.getString(key) ?? null,
  setItem: async (key: string, value: string) => store.set(key, value),
  removeItem: async (key: string) => store.delete(key),
});
