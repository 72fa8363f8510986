import { monitoring } from '#/platform/monitoring';
import type { CrashReports } from './types';

/** Crash reports by the local backend, which gets them with the rest of the monitoring. */
export const crashReports: CrashReports = {
  async setUserId(userId) {
    monitoring.addAction('crash-report.user', { userId });
  },
  async setAttributes(attributes) {
    monitoring.addAction('crash-report.attributes', attributes);
  },
};
