import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';

import { fillExtra } from './fillExtra';
import type { AppInfo } from './types';

/** An emulator reaches its host under an address of its own, a phone through `adb reverse tcp:4100 tcp:4100`. */
const localBackend = Device.isDevice ? 'http://127.0.0.1:4100' : 'http://10.0.2.2:4100';

export const appInfo: AppInfo = {
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion,
  applicationId: Application.applicationId ?? '',
  locale: getLocales()[0]?.languageTag ?? 'en',
  extra: fillExtra(Constants.expoConfig?.extra, localBackend),
};
