import { LoggerService } from '#/core/logger/LoggerService';

/** The copy of the user's data for app extensions. Android has none, so there is nothing to write. */
export const IosNativeUserDefaults = {
  setUserData(_userData: unknown) {
    LoggerService.debug('IosNativeUserDefaults: User data stored successfully');
  },
  clearUserData() {
    LoggerService.debug('IosNativeUserDefaults: User data cleared successfully');
  },
};
