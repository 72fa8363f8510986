import Constants from 'expo-constants';

import { fillExtra } from './fillExtra';
import type { AppInfo } from './types';

const config = Constants.expoConfig;

/** The local backend serves the page itself, unless the page comes from the bundler. */
const localBackend = __DEV__ ? 'http://127.0.0.1:4100' : globalThis.location.origin;

export const appInfo: AppInfo = {
  version: config?.version ?? '',
  buildNumber: String(config?.android?.versionCode ?? 1),
  applicationId: config?.android?.package ?? 'app.oblune',
  locale: globalThis.navigator.languages[0] ?? 'en',
  extra: fillExtra(config?.extra, localBackend),
};
