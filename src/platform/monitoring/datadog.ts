import {
  CoreConfiguration,
  DdLogs,
  DdRum,
  DdSdkReactNative,
  PropagatorType,
  RumActionType,
  TrackingConsent,
} from '@datadog/mobile-react-native';

import type { Monitoring, MonitoringConfig } from './types';

/** So that the backend's traces continue the app's, whichever of the two formats it reads. */
const propagatorTypes = [PropagatorType.DATADOG, PropagatorType.TRACECONTEXT];

/** Requests whose address itself is a secret. Only the backend may see them. */
const SECRET_ADDRESS = /\/spotify\/swap\//;

type PhoneRequest = XMLHttpRequest & { _url?: string };

const isSecret = (request: PhoneRequest | undefined) =>
  // eslint-disable-next-line no-underscore-dangle -- a request without an answer has no other address
  SECRET_ADDRESS.test(request?.responseURL || request?._url || '');

function createConfiguration(config: MonitoringConfig) {
  const { clientToken, applicationId, environment, sessionSampleRate, firstPartyHosts, mapErrorEvent } =
    config;
  return new CoreConfiguration(clientToken, environment, TrackingConsent.GRANTED, {
    site: 'EU1',
    versionSuffix: config.versionSuffix,
    rumConfiguration: {
      applicationId,
      trackInteractions: true,
      // A press is named by its role, since labels may hold what people write to each other.
      useAccessibilityLabel: false,
      actionNameAttribute: 'accessibilityRole',
      trackResources: true,
      // Without it the requests of Expo's own fetch are not seen.
      trackFetchResources: true,
      trackErrors: true,
      nativeCrashReportEnabled: true,
      trackBackgroundEvents: false,
      sessionSampleRate,
      resourceTraceSampleRate: 100,
      firstPartyHosts: firstPartyHosts.map((match) => ({ match, propagatorTypes })),
      resourceEventMapper: (event) => (isSecret(event.resourceContext) ? null : event),
      errorEventMapper: (event) => {
        if (!mapErrorEvent) return event;
        const { message, source, stacktrace } = event;
        const mapped = mapErrorEvent({ message, source: source.toLowerCase(), stacktrace });
        return mapped && { ...event, message: mapped.message, stacktrace: mapped.stacktrace };
      },
    },
    logsConfiguration: { bundleLogsWithRum: true, bundleLogsWithTraces: true },
    traceConfiguration: {},
  });
}

/** Monitoring by Datadog. It watches errors, requests and presses by itself. */
export const monitoring: Monitoring = {
  initialize: (config) => DdSdkReactNative.initialize(createConfiguration(config)),
  log: (level, message, attributes, error) =>
    error
      ? DdLogs[level](message, error.name, error.message, error.stack, attributes)
      : DdLogs[level](message, attributes),
  addTiming: (name) => void DdRum.addTiming(name),
  addAction: (name, attributes) => void DdRum.addAction(RumActionType.CUSTOM, name, attributes),
  startView: (name) => void DdRum.startView(name, name),
  setUser: (user) => (user ? DdSdkReactNative.setUserInfo(user) : DdSdkReactNative.clearUserInfo()),
};
