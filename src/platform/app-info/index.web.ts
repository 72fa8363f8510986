import Constants from 'expo-constants';

import { fillExtra } from './fillExtra';
import type { AppInfo } from './types';

/** Walks put settings there before the app starts. */
const { walkSettings } = globalThis as { walkSettings?: Partial<AppInfo['extra']> };

const config = Constants.expoConfig;

const BUNDLER_PORT = '8081';

/** The local backend serves the page itself, unless the page was opened at the bundler's own address. */
const localBackend =
  globalThis.location.port === BUNDLER_PORT ? 'http://127.0.0.1:4100' : globalThis.location.origin;

export const appInfo: AppInfo = {
  version: config?.version ?? '',
  buildNumber: String(config?.android?.versionCode ?? 1),
  applicationId: config?.android?.package ?? 'app.oblune',
  locale: globalThis.navigator.languages[0] ?? 'en',
  extra: { ...fillExtra(config?.extra, localBackend), ...walkSettings },
};
