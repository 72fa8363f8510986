import type { AppExtras } from '../../../settings/types';
import { LoggerService } from '#/core/logger/LoggerService';
import { appInfo } from '#/platform/app-info';
import { device } from '#/platform/device';

function readExtra(key: keyof AppExtras): string {
  const value = appInfo.extra[key];
  if (value === undefined || value === null) {
    LoggerService.error(`[AppConstants] CRITICAL: ${key} is not set in app.config | Using fallback value`);
    return '';
  }
  return String(value);
}

let cachedDeviceId: string | null = null;
let pendingDeviceId: Promise<string> | null = null;

async function requestDeviceId() {
  try {
    cachedDeviceId = await device.persistentId();
    return cachedDeviceId;
  } catch (error) {
    LoggerService.error('[AppConstants] Failed to sync persistent device ID, falling back to unique ID', {
      error,
    });
    return device.uniqueId();
  } finally {
    pendingDeviceId = null;
  }
}

/**
 * The named values that the build wrote into the app's configuration. A missing one reads as an empty string.
 */
export const AppConstants = {
  get version() {
    return readExtra('APP_VERSION');
  },
  get iOSBuildNumber() {
    return appInfo.buildNumber ?? '';
  },
  get androidVersionCode() {
    return appInfo.buildNumber ? Number(appInfo.buildNumber) : 0;
  },
  get referDeeplinkTemplate() {
    return readExtra('referDeeplinkTemplate');
  },
  get listenDeeplinkTemplate() {
    return readExtra('listenDeeplinkTemplate');
  },
  get baseReferDeeplinkDomain() {
    return readExtra('baseReferDeeplinkDomain');
  },
  get baseListenDeeplinkDomain() {
    return readExtra('baseListenDeeplinkDomain');
  },
  get iOSAppId() {
    return readExtra('iOSAppId');
  },
  get optimizedMediaBaseUrl() {
    return readExtra('optimizedMediaBaseUrl');
  },
  get publicEventBaseUrl() {
    return readExtra('publicEventBaseUrl');
  },
  get isPROD() {
    return readExtra('isPROD');
  },
  get isSTAGING() {
    return readExtra('isSTAGING');
  },
  get isDEV() {
    return readExtra('isDEV');
  },
  get obluneApiUrl() {
    return readExtra('obluneApiUrl');
  },
  get repeatsChanges() {
    return readExtra('repeatsChanges');
  },
  get appLovinNativeAdUnitId() {
    return readExtra('appLovinAndroidNativeAdUnitId');
  },
  get appLovinMRECAdUnitId() {
    return readExtra('appLovinAndroidMRECAdUnitId');
  },
  get appLovinRewardedAdUnitId() {
    return readExtra('appLovinAndroidRewardedAdUnitId');
  },
  get appLovinInterstitialAdUnitId() {
    return readExtra('appLovinAndroidInterstitialAdUnitId');
  },
  /** Concurrent readers share one request; only a synchronised id is kept. */
  get deviceId(): Promise<string> {
    if (cachedDeviceId) return Promise.resolve(cachedDeviceId);
    pendingDeviceId ??= requestDeviceId();
    return pendingDeviceId;
  },
};
