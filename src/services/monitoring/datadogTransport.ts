import { GraphqlRequestError, isObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { logContext } from '#/core/logger/logContext';
import type { LogTransport } from '#/core/logger/LoggerService';
import { DATADOG_ENABLED, ENVIRONMENT } from '#/core/settings/buildConstants';
import { appInfo } from '#/platform/app-info';
import { monitoring } from '#/platform/monitoring';
import { updates } from '#/platform/updates';

const textOf = (value: unknown) => (value ? String(value) : 'not set');

function serializeError(error: Error): Record<string, unknown> {
  const common = {
    message: textOf(error.message),
    name: textOf(error.name),
    stack: textOf(error.stack),
    cause: textOf(error.cause),
  };
  if (isObluneHttpError(error)) {
    const { type, obluneCode, obluneError, context } = error;
    return {
      ...common,
      errorType: 'ObluneHttpError',
      type,
      obluneCode,
      obluneError,
      context: JSON.stringify(context),
    };
  }
  if (error instanceof GraphqlRequestError) {
    const { statusCode, code, queryPath, locations, originalErrorMessage } = error;
    return {
      ...common,
      errorType: 'GraphqlRequestError',
      statusCode,
      code,
      queryPath,
      locations: locations && JSON.stringify(locations),
      originalErrorMessage,
    };
  }
  return common;
}

/** Read when a record is sent, and written over entries of the same name. */
const readEnrichment = (): Record<string, unknown> => ({
  profileId: logContext.profileId,
  platform: 'android',
  version: appInfo.version || 'unknown',
  build: appInfo.buildNumber || 'unknown',
  otaUpdateId: updates.updateId || 'none',
  otaIsEmbeddedLaunch: updates.isEmbeddedLaunch,
  env: ENVIRONMENT || 'unknown',
});

/** Sends the app's log records to the monitoring service. */
export const datadogTransport: LogTransport = (level, message, details = {}) => {
  if (!DATADOG_ENABLED) return;

  const entries = Object.entries({ ...details, ...readEnrichment() });
  const errors = entries.map(([, value]) => value).filter((value) => value instanceof Error);
  const attributes = Object.fromEntries(
    entries.map(([key, value]) =>
      value instanceof Error ? [key === 'error' ? 'errorData' : key, serializeError(value)] : [key, value],
    ),
  );
  return monitoring.log(level, message, attributes, level === 'error' ? errors[0] : undefined);
};
