import { LoggerService } from '#/core/logger/LoggerService';
import { ENVIRONMENT, RUDDER_STACK_WRITE_KEY, ServiceSettings } from '#/core/settings/buildConstants';
import { AppConstants } from '#/core/settings/AppConstants';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { createRudderStackClient } from '#/platform/analytics/rudderStack';
import { AppsFlyer } from '#/services/attribution/AppsFlyer';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import { AnalyticsEvent, type AnalyticsEventName } from './AnalyticsEvent';
import { reportLifecycle } from './reportLifecycle';
import { sanitizeAnalyticsProperties } from './sanitizeAnalyticsProperties';

type Properties = Record<string, unknown>;

export interface UserTraits {
  email?: string | null;
  name?: string | null;
  profileEmail?: string | null;
  handle?: string | null;
  profileUuid?: string | null;
  roles?: string[];
}

const isDiagnostic = ENVIRONMENT === 'development' || ENVIRONMENT === 'staging';
/** Feedback has to reach us, even if the app is closed before it is online again. */
const client = createRudderStackClient({
  mustArrive: (event) => event === AnalyticsEvent.FEEDBACK_SEND_FEEDBACK_SUBMITTED,
});

const withoutAbsent = (record: Properties) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined && value !== null));

/** Runs in the background; a failure is logged and never reaches the user. */
async function attempt(failureMessage: string, operation: () => unknown) {
  try {
    await operation();
  } catch (error) {
    LoggerService.warn(failureMessage, { error });
  }
}

/** Calls still pending for one user must not identify them again after they have signed out. */
let identityNumber = 0;

async function identify(traits: Properties, userId?: string) {
  const number = identityNumber;
  const options = await Analytics.getDefaultIndentifyOptions();
  if (number === identityNumber) client.identify(traits, options, userId);
}

function textOf(value: unknown) {
  try {
    return JSON.stringify(value);
  } catch {
    return undefined;
  }
}

function logEvent(event: string, properties: Properties | undefined, sanitized: Properties) {
  if (properties && textOf(properties) !== textOf(sanitized)) {
    LoggerService.warn('Sanitized analytics properties', { original: properties, sanitized });
  }
  LoggerService.debug('ANALYTICS EVENT', { event, properties: sanitized });
}

/** Where every feature reports what people do. */
export const Analytics = {
  async initialize() {
    try {
      reportLifecycle(client.track);
      client.setup({
        dataPlaneUrl: ServiceSettings.RUDDER_STACK_DATA_PLANE_URL,
        writeKey: RUDDER_STACK_WRITE_KEY,
        anonymousId: await AppConstants.deviceId,
      });
      LoggerService.debug('Rudderstack SDK is initialised');
    } catch (error) {
      LoggerService.warn('Rudderstack SDK initialisation failed', { error });
    }
  },

  identifyUser({ userId, traits }: { userId: string; traits?: Properties }) {
    if (isDiagnostic) LoggerService.debug('ANALYTICS IDENTIFY', { userId, traits });
    void attempt('Error identifying user on RudderStack', () => identify({}, userId));
  },

  identifyUserTraits({ email, name, profileEmail, handle, profileUuid, roles }: UserTraits) {
    const traits = withoutAbsent({
      email,
      name,
      profile_email: profileEmail,
      username: handle,
      profile_uuid: profileUuid,
      roles: roles?.join(','),
    });
    if (isDiagnostic) LoggerService.debug('ANALYTICS TRAITS', traits);
    void attempt('Error setting user traits on RudderStack', () => identify(traits));
  },

  forgetUser() {
    identityNumber++;
    void attempt('Error forgetting user on RudderStack', () => client.reset());
  },

  trackEvent(event: AnalyticsEventName, properties?: Properties) {
    const sanitized = sanitizeAnalyticsProperties(properties);
    if (isDiagnostic) logEvent(event, properties, sanitized);
    void attempt('Error tracking event on RudderStack', () =>
      client.track(event, Analytics.getEnhancedProperties(sanitized)),
    );
  },

  trackScreenEvent(name: string, options?: Properties) {
    void attempt('Error tracking screen on RudderStack', () =>
      client.screen(name, Analytics.getEnhancedProperties(), options),
    );
  },

  getActiveProfileId: () => AppAtomStore.get(ActiveProfileIdAtom),

  async getDefaultIndentifyOptions() {
    const id = await AppsFlyer.getAppsFlyerUID();
    return id ? { externalId: [{ id, type: 'appsflyerExternalId' }] } : {};
  },

  getEnhancedProperties: (properties: Properties = {}): Properties => ({
    ...properties,
    user_profile_id: Analytics.getActiveProfileId(),
    source: 'client-app-android',
  }),
};
