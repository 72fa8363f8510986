import { Mutex } from 'async-mutex';
import { Platform } from 'react-native';

import { Events } from '#/core/events/AppEventEmitter';
import { LoggerService } from '#/core/logger/LoggerService';
import { ServiceSettings } from '#/core/settings/buildConstants';
import { remoteConfig, type RemoteValue, type ValueSource } from '#/platform/remote-config';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { REMOTE_CONFIG_DEFAULTS, RemoteConfigKeys, type RemoteConfigKey } from './RemoteConfigKeys';

const PREFIX = 'FirebaseRemoteConfig:';
const MINIMUM_FETCH_INTERVAL_MS = 300_000;
const FETCH_TIMEOUT_MS = 60_000;

/** Flags whose evaluation is reported. */
const MONITORED_KEYS: string[] = [
  RemoteConfigKeys.IsWorldCupQuizEnabled,
  RemoteConfigKeys.IsDspProvidersEnabled,
];

const TRUE_TEXTS = /^(1|true|t|yes|y|on)$/i;

const osVersion = String(Platform.Version);

const setupMutex = new Mutex();

/** The event that announces new values of a key. */
export const getRemoteAttributeEventName = <Key extends string>(key: Key) =>
  `${Events.REMOTE_CONFIG_UPDATED_ATTRIBUTE}_${key}` as const;

class RemoteConfigServiceSingleton {
  /** Whether the values are those of the backend; otherwise reading one tries again. */
  isInitialized = false;
  private areDefaultsSet = false;
  private reportedFlagKeys = new Set<string>();

  /** Sets up once, at the first read; readers that come meanwhile wait for it. */
  async initialize(): Promise<boolean> {
    if (this.isInitialized) return true;

    return setupMutex.runExclusive(async () => {
      if (this.isInitialized) return true;
      try {
        this.setDefaultValues();
        remoteConfig.setSettings({
          url: ServiceSettings.remoteConfigUrl,
          minimumFetchIntervalMs: MINIMUM_FETCH_INTERVAL_MS,
          fetchTimeoutMs: FETCH_TIMEOUT_MS,
        });
        const hasNewValues = await remoteConfig.fetchAndActivate();
        LoggerService.info(
          hasNewValues
            ? `${PREFIX} Configs were retrieved from the backend and activated.`
            : `${PREFIX} No configs were fetched from the backend, and the local configs were already activated.`,
        );
        this.isInitialized = true;
        return true;
      } catch (error) {
        LoggerService.error(`${PREFIX} Error initializing remote config.`, { error });
        return false;
      }
    });
  }

  async activate() {
    await remoteConfig.activate();
    LoggerService.info(`${PREFIX} Config activated successfully.`);
  }

  getJsonValue<Value>(key: RemoteConfigKey) {
    return this.read(key, 'JSON', ({ text }) => JSON.parse(text) as Value);
  }

  getNumberValue(key: RemoteConfigKey) {
    return this.read(key, 'number', ({ text }) => Number(text));
  }

  getStringValue(key: RemoteConfigKey) {
    return this.read(key, 'string', ({ text }) => text);
  }

  getBooleanValue(key: RemoteConfigKey) {
    return this.read(key, 'boolean', ({ text, source }) => {
      const value = TRUE_TEXTS.test(text);
      if (MONITORED_KEYS.includes(key)) this.reportFlagResolution(key, value, source);
      return value;
    });
  }

  private async read<Value>(key: RemoteConfigKey, kind: string, convert: (value: RemoteValue) => Value) {
    if (!(await this.initialize())) return undefined;
    try {
      return convert(remoteConfig.getValue(key));
    } catch (error) {
      LoggerService.error(`${PREFIX} Error getting ${kind} value for key ${key}.`, { error });
      return undefined;
    }
  }

  private setDefaultValues() {
    if (this.areDefaultsSet) return;
    remoteConfig.setDefaults(REMOTE_CONFIG_DEFAULTS);
    this.areDefaultsSet = true;
    LoggerService.info(`${PREFIX} Default values set successfully.`);
  }

  /** Logged on each read, sent to analytics once per launch. */
  private reportFlagResolution(key: string, value: boolean, source: ValueSource) {
    const { status, time } = remoteConfig.lastFetch;
    LoggerService.info(`${PREFIX} monitored flag resolved`, {
      key,
      value,
      source,
      lastFetchStatus: status,
      fetchTimeMillis: time,
      osVersion,
    });
    if (this.reportedFlagKeys.has(key)) return;
    this.reportedFlagKeys.add(key);
    Analytics.trackEvent(AnalyticsEvent.FEATURE_FLAG_EVALUATED, {
      flag_key: key,
      flag_value: value,
      flag_source: source,
      os_version: osVersion,
    });
  }
}

export const remoteConfigService = new RemoteConfigServiceSingleton();
