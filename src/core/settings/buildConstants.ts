import { appInfo } from '#/platform/app-info';

const { constants, services } = appInfo.extra;

/** Where the outside services answer, and the settings that only one service reads. */
export const ServiceSettings = services;

export const BUILD_CONSTANTS = constants;

export const {
  ENVIRONMENT,
  OBLUNE_API_HOST,
  GOOGLE_WEB_API_CLIENT_ID,
  RUDDER_STACK_WRITE_KEY,
  STREAMIO_API_KEY,
  STREAMIO_APP_ID,
  DATADOG_ENV,
  DATADOG_ENABLED,
  LOGS_LEVEL,
  APPS_FLYER_DEV_KEY,
  APPS_FLYER_IOS_APP_ID,
  APPS_FLYER_ANDROID_APP_ID,
  APPS_FLYER_DEBUG_MODE,
  APP_STORE_APPLE_APP_GROUP,
  AMPLITUDE_API_KEY,
  SNAPCHAT_CLIENT_ID,
  SPOTIFY_CLIENT_ID,
  SPOTIFY_CALLBACK_HOST,
} = constants;
