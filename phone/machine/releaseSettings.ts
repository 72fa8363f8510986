import { development } from '../../settings/development';
import { fromEnvironment } from '../../settings/production';
import type { Start } from '../walk';

const BACKEND = 'http://127.0.0.1:4100';
const { constants } = development;

/** What no release can do without. */
const NEEDED = {
  OBLUNE_API_HOST: `${BACKEND}/api`,
  OBLUNE_TERMS_URL: `${BACKEND}/legal/terms`,
  OBLUNE_PRIVACY_POLICY_URL: `${BACKEND}/legal/privacy`,
  OBLUNE_SUPPORT_EMAIL: development.services.supportEmail,
  OBLUNE_CHAT_URL: `${BACKEND}/chat`,
  OBLUNE_STREAMIO_API_KEY: 'chat-key',
  OBLUNE_STREAMIO_APP_ID: 'chat-app',
};

/** The settings of a release, with the local backend behind everything that the app reaches by plain requests. */
export function createReleaseSettings(release: Start['release']) {
  if (release === 'without keys') return fromEnvironment('production', NEEDED);
  return fromEnvironment('production', {
    ...NEEDED,
    OBLUNE_STORE_PAGE_HOST: `${BACKEND}/services/store`,
    OBLUNE_OPTIMIZED_MEDIA_BASE_URL: `${BACKEND}/media?url`,
    OBLUNE_BASE_LISTEN_DEEPLINK_DOMAIN: development.baseListenDeeplinkDomain,
    OBLUNE_BASE_REFER_DEEPLINK_DOMAIN: development.baseReferDeeplinkDomain,
    OBLUNE_RUDDER_STACK_DATA_PLANE_URL: `${BACKEND}/services/rudderstack`,
    OBLUNE_RUDDER_STACK_WRITE_KEY: constants.RUDDER_STACK_WRITE_KEY,
    OBLUNE_AMPLITUDE_URL: `${BACKEND}/services/amplitude/2/httpapi`,
    OBLUNE_EXPERIMENTS_URL: `${BACKEND}/services/amplitude/v1/vardata`,
    OBLUNE_AMPLITUDE_API_KEY: constants.AMPLITUDE_API_KEY,
    OBLUNE_DATADOG_CLIENT_TOKEN: 'monitoring-token',
    OBLUNE_DATADOG_APPLICATION_ID: 'monitoring-application',
    OBLUNE_DATADOG_FIRST_PARTY_HOSTS: '127.0.0.1',
    OBLUNE_APPS_FLYER_DEV_KEY: 'attribution-key',
    OBLUNE_APPLOVIN_SDK_KEY: 'ads-key',
    OBLUNE_APP_LOVIN_ANDROID_REWARDED_AD_UNIT_ID: 'rewarded',
    OBLUNE_APP_LOVIN_ANDROID_NATIVE_AD_UNIT_ID: 'native',
    OBLUNE_APP_LOVIN_ANDROID_MREC_AD_UNIT_ID: 'mrec',
    OBLUNE_GOOGLE_WEB_API_CLIENT_ID: 'google-client',
    OBLUNE_SPOTIFY_CLIENT_ID: constants.SPOTIFY_CLIENT_ID,
  });
}
