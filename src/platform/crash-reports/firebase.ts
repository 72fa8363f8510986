import { getApps } from '@react-native-firebase/app';
import { getCrashlytics, setAttributes, setUserId } from '@react-native-firebase/crashlytics';

import type { CrashReports } from './types';

/** Without Google's file a build has no Firebase app, and reports no crashes. */
const crashlytics = getApps().length > 0 ? getCrashlytics() : null;

/** Crash reports by Firebase, which sees the crashes by itself. */
export const crashReports: CrashReports = {
  setUserId: async (userId) => crashlytics && setUserId(crashlytics, userId),
  setAttributes: async (attributes) => crashlytics && setAttributes(crashlytics, attributes),
};
