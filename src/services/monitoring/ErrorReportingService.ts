import { LoggerService } from '#/core/logger/LoggerService';
import { crashReports } from '#/platform/crash-reports';
import { updates } from '#/platform/updates';

/** Who a crash report is about. */
export const ErrorReportingService = {
  async configure(userId: string, email: string) {
    try {
      await Promise.all([
        crashReports.setUserId(userId),
        crashReports.setAttributes({ email, updateId: updates.updateId || 'unknown' }),
      ]);
      LoggerService.debug('Crashlytics configured');
      return true;
    } catch (error) {
      LoggerService.error('Error setting up Crashlytics', { error });
      return false;
    }
  },
};
