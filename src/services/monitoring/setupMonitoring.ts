import { LoggerService } from '#/core/logger/LoggerService';
import { DATADOG_ENABLED, ServiceSettings } from '#/core/settings/buildConstants';
import { appInfo } from '#/platform/app-info';
import { monitoring } from '#/platform/monitoring';
import { updates } from '#/platform/updates';
import { DatadogService } from './DatadogService';
import { datadogTransport } from './datadogTransport';
import { mapErrorEvent } from './errorEvents';

async function setupDatadogSdk() {
  const config = DatadogService.getConfigInstance();
  const { clientToken: _token, applicationId: _id, ...settings } = config;
  const versionSuffix =
    updates.isEnabled && !updates.isEmbeddedLaunch && updates.updateId ? updates.updateId : undefined;
  try {
    await monitoring.initialize({ ...config, versionSuffix, mapErrorEvent });
    LoggerService.debug('Datadog SDK initialized', {
      datadogConfig: settings,
      stackTracesBundleName: ServiceSettings.stackTracesBundleName,
      platform: 'android',
      version: appInfo.version || 'unknown',
      build: appInfo.buildNumber || 'unknown',
      otaUpdatesEnabled: updates.isEnabled,
      otaUpdateId: updates.updateId || 'none',
      otaIsEmbeddedLaunch: updates.isEmbeddedLaunch,
    });
  } catch (error) {
    LoggerService.error('Datadog SDK initialization failed', { error });
    throw error;
  }
}

/** A reload during development evaluates this module again, and finds the task of the first time here. */
const slot = globalThis as { obluneMonitoringTask?: Promise<void> };

LoggerService.setTransport(datadogTransport);
if (!DATADOG_ENABLED) LoggerService.debug('Datadog SDK will not be initialized in development mode');
slot.obluneMonitoringTask ??= DATADOG_ENABLED ? setupDatadogSdk() : Promise.resolve();

export const datadogSdkReady = slot.obluneMonitoringTask;
// Callers that wait handle the failure; without any, it must not count as unhandled.
datadogSdkReady.catch(() => undefined);
