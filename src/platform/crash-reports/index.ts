import { monitoring } from '#/platform/monitoring';

/**
 * Crash reports go to the monitoring service's intake, which has no native part: a crash of the system's own code
 * below the script is not seen.
 */
export const crashReports = {
  async setUserId(userId: string) {
    monitoring.addAction('crash-report.user', { userId });
  },
  async setAttributes(attributes: Record<string, string>) {
    monitoring.addAction('crash-report.attributes', attributes);
  },
};
