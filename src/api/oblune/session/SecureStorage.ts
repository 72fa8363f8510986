import { LoggerService } from '#/core/logger/LoggerService';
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

  /** What the phone can't decrypt is lost: it would fail again each time it is read. */
  getObject<Value extends object>(key: string): Value | null {
    try {
      return JSON.parse(SecureStorage.getItem(key) ?? 'null') as Value | null;
    } catch {
      // The error might quote what is stored.
      LoggerService.warn('The secure store could not be read', { key });
      return null;
    }
  },

  getList<Entry>(key: string): Entry[] {
    const list = SecureStorage.getObject<Entry[]>(key);
    return Array.isArray(list) ? list : [];
  },

  /** For what still works without it, unless the app is closed. */
  keepObject(key: string, value: object) {
    try {
      SecureStorage.setItem(key, value);
    } catch (error) {
      LoggerService.warn('The secure store could not be written', { key, error });
    }
  },

  isInteractionNotAllowed: (error: unknown) =>
    error instanceof Error && /interaction is not allowed/i.test(error.message),
};
