/** Keys and ids of outside services are settings: code names them and never holds their values. */
export interface BuildConstants {
  ENVIRONMENT: 'development' | 'staging' | 'prod';
  OBLUNE_API_HOST: string;
  GOOGLE_WEB_API_CLIENT_ID: string;
  RUDDER_STACK_WRITE_KEY: string;
  STREAMIO_API_KEY: string;
  STREAMIO_APP_ID: string;
  DATADOG_ENV: string;
  DATADOG_ENABLED: boolean;
  LOGS_LEVEL: 'debug' | 'info' | 'warn' | 'error';
  APPS_FLYER_DEV_KEY: string;
  APPS_FLYER_IOS_APP_ID: string;
  APPS_FLYER_ANDROID_APP_ID: string;
  APPS_FLYER_DEBUG_MODE: boolean;
  APP_STORE_APPLE_APP_GROUP: string;
  AMPLITUDE_API_KEY: string;
  SNAPCHAT_CLIENT_ID: string;
  SPOTIFY_CLIENT_ID: string;
  SPOTIFY_CALLBACK_HOST: string;
}

/** Where the outside services answer, and the settings that only one service reads. */
export interface ServiceSettings {
  DATADOG_CLIENT_TOKEN: string;
  DATADOG_APPLICATION_ID: string;
  DATADOG_FIRST_PARTY_HOSTS: string[];
  stackTracesBundleName: string;
  adNetworkDomain: string;
  APPLOVIN_SDK_KEY: string;
  ADMOB_APP_ID: string;
  FACEBOOK_APP_ID: string;
  RUDDER_STACK_DATA_PLANE_URL: string;
  staffEmailDomain: string;
  storePageHost: string;
  supportEmail: string;
  termsUrl: string;
  privacyPolicyUrl: string;
  monitoringUrl: string;
  amplitudeUrl: string;
  experimentsUrl: string;
  remoteConfigUrl: string;
  crashReportsUrl: string;
  attributionUrl: string;
  chatUrl: string;
  googleAuthorizationUrl: string;
  appleAuthorizationUrl: string;
  spotifyAuthorizationUrl: string;
  spotifyPlayerUrl: string;
  appleMusicAuthorizationUrl: string;
  musicSearchUrl: string;
  adsUrl: string;
}

/** Named as the app reads them from its configuration. */
export interface AppExtras {
  APP_VERSION: string;
  versionCode: number;
  referDeeplinkTemplate: string;
  listenDeeplinkTemplate: string;
  baseReferDeeplinkDomain: string;
  baseListenDeeplinkDomain: string;
  iOSAppId: string;
  optimizedMediaBaseUrl: string;
  publicEventBaseUrl: string;
  isPROD: boolean;
  isSTAGING: boolean;
  isDEV: boolean;
  obluneApiUrl: string;
  /** Whether the backend makes a change once, however often it comes with the same `Idempotency-Key`. */
  repeatsChanges: boolean;
  appLovinAndroidNativeAdUnitId: string;
  appLovinAndroidMRECAdUnitId: string;
  appLovinAndroidRewardedAdUnitId: string;
  appLovinAndroidInterstitialAdUnitId: string;
}

export interface Settings extends AppExtras {
  constants: BuildConstants;
  services: ServiceSettings;
}
