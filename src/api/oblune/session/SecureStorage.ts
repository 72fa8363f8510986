import { secureStore } from '#/platform/secure-store';

/** The one way to the device's secure store. */
export const SecureStorage = {
  setItem(key: string, value: unknown) {
    secureStore.setItem(key, typeof value === 'string' ? value : JSON.stringify(value));
  },

  /** A store that can't be read while the device is locked counts as empty. */
  getItem(key: string): string | null {
    try {
      return secureStore.getItem(key);
    } catch (error) {
      if (SecureStorage.isInteractionNotAllowed(error)) return null;
      throw error;
    }
  },

  deleteItem: (key: string): Promise<void> => secureStore.deleteItem(key),

  getObject<Value extends object>(key: string): Value | null {
    const text = SecureStorage.getItem(key);
    if (!text) return null;
    try {
      return JSON.parse(text) as Value;
    } catch {
      return null;
    }
  },

  isInteractionNotAllowed: (error: unknown) =>
    error instanceof Error && /interaction is not allowed/i.test(error.message),
};
