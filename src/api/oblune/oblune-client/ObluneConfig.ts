import { ENVIRONMENT, OBLUNE_API_HOST } from '#/core/settings/buildConstants';
import { DeviceStorage } from '#/core/storage/stores';

const BASE_URL_KEY = 'BASE_URL';

export const ObluneConfig = {
  /** Only builds for development and testing may talk to another backend than their own. */
  get baseURL() {
    if (ENVIRONMENT === 'prod') return OBLUNE_API_HOST;
    return DeviceStorage.getString(BASE_URL_KEY) ?? OBLUNE_API_HOST;
  },

  /** The client takes the new address when the app starts again. */
  setDynamicBaseURL(baseURL: string) {
    DeviceStorage.set(BASE_URL_KEY, baseURL);
  },
};
