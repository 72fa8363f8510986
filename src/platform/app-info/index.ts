import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { getLocales } from 'expo-localization';

import { fillExtra } from './fillExtra';
import type { AppInfo } from './types';

/** `npm run android` forwards this port of the phone to the machine that built the app. */
const LOCAL_BACKEND = 'http://127.0.0.1:4100';

export const appInfo: AppInfo = {
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion,
  applicationId: Application.applicationId ?? '',
  locale: getLocales()[0]?.languageTag ?? 'en',
  extra: fillExtra(Constants.expoConfig?.extra, LOCAL_BACKEND),
};
