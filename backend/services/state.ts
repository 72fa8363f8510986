import { worldState } from '../core/world';
import type { AnalyticsRecord, ExperimentsAnswer, MonitoringRecord, RemoteConfigAnswer } from './types';

interface ServicesState {
  remoteConfig: RemoteConfigAnswer;
  /** Clients that wait for the next change of the configuration. */
  waiting: Set<() => void>;
  experiments: ExperimentsAnswer;
  analytics: AnalyticsRecord[];
  monitoring: MonitoringRecord[];
  links: Map<string, Record<string, unknown>>;
}

export const services = worldState((): ServicesState => ({
  remoteConfig: {
    version: 1,
    values: {
      maintenanceModeEnabled: 'false',
      controlledUpdate: JSON.stringify({ minSupported: '0.1.0', minRecommended: '0.1.0' }),
      currency: JSON.stringify({ name: 'credits', symbol: '' }),
      app_dailyRewardsEnabled: 'true',
      app_snapchatShareEnabled: 'true',
      app_songPollEnabled: 'true',
      app_dspProvidersEnabled: 'true',
      app_videoUploadEnabled: 'true',
      app_worldCupQuizEnabled: 'false',
      app_socialHandle: '@oblune',
      app_chatBlockedWords: '[]',
    },
  },
  waiting: new Set(),
  experiments: { variants: {} },
  analytics: [],
  monitoring: [],
  links: new Map(),
}));
