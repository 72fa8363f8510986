import { LoggerService } from '#/core/logger/LoggerService';
import { DATADOG_ENABLED, DATADOG_ENV, ENVIRONMENT, ServiceSettings } from '#/core/settings/buildConstants';
import { monitoring, type MonitoringConfig } from '#/platform/monitoring';

interface MonitoredUser {
  userId?: string | number;
  email?: string;
}

/** The app's side of monitoring: its settings and who is signed in. */
export const DatadogService = {
  isEnabled: DATADOG_ENABLED,
  env: DATADOG_ENV || 'development',

  getConfigInstance: (): MonitoringConfig => ({
    url: ServiceSettings.monitoringUrl,
    clientToken: ServiceSettings.DATADOG_CLIENT_TOKEN,
    applicationId: ServiceSettings.DATADOG_APPLICATION_ID,
    environment: DatadogService.env,
    firstPartyHosts: ServiceSettings.DATADOG_FIRST_PARTY_HOSTS,
    sessionSampleRate: ENVIRONMENT === 'prod' ? 15 : 100,
  }),

  identifyUser({ userId, email }: MonitoredUser) {
    if (!DATADOG_ENABLED || !userId) return;
    monitoring
      .setUser({ id: String(userId), email: email || undefined })
      .catch((error) => LoggerService.warn('Error setting user traits on Datadog', { error }));
  },

  forgetUser() {
    if (!DATADOG_ENABLED) return;
    monitoring
      .setUser(null)
      .catch((error) => LoggerService.warn('Error cleaning user traits on Datadog', { error }));
  },
};
