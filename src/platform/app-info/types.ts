import type { Settings } from '../../../settings/types';

export interface AppInfo {
  version: string;
  buildNumber: string | null;
  applicationId: string;
  /** The device's first language, as in `en-GB`. */
  locale: string;
  /** What the build wrote into the app's configuration. */
  extra: Settings;
}
