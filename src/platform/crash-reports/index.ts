import { isPlayedLocally } from '#/platform/outsideServices';
import type { CrashReports } from './types';

export const { crashReports }: { crashReports: CrashReports } = isPlayedLocally('crashReportsUrl')
  ? require('./local')
  : require('./firebase');
