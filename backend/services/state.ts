/*
 * Holds what the played services know within one world: the configuration and who waits for it,
 * the experiments, the received records and the invite links. Routes get at it by passing the
 * current world to services, so after a reset they work with fresh values.
 */
import { worldState } from '../core/world';
import { BLOCKED_WORDS } from '../domains/chats/seeds';
import type { ExperimentsAnswer, InviteLink, RemoteConfigAnswer, ServiceRecords } from './types';

interface ServicesState {
  remoteConfig: RemoteConfigAnswer;
  /** Clients that wait for the next change of the configuration. */
  waiting: Set<() => void>;
  experiments: ExperimentsAnswer;
  /** What was sent to each service, the oldest first. */
  records: ServiceRecords;
  /**
   * The key is the random id at the end of the link.
   */
  links: Map<string, InviteLink>;
}

/**
 * Configuration values are texts throughout: a switch is 'true' or 'false', and anything
 * structured is JSON inside a string. The picture addresses are built from the world's origin.
 */
export const services = worldState(({ origin }): ServicesState => ({
  remoteConfig: {
    version: 1,
    values: {
      maintenanceModeEnabled: 'false',
      controlledUpdate: JSON.stringify({ minSupported: '0.1.0', minRecommended: '0.1.0' }),
      currency: JSON.stringify({ name: 'credits', symbol: `${origin}/files/credits.svg` }),
      userFeedbackParams: '{}',
      app_dailyRewardsEnabled: 'true',
      app_snapchatShareEnabled: 'true',
      app_songPollEnabled: 'true',
      app_dspProvidersEnabled: 'true',
      app_videoUploadEnabled: 'true',
      app_worldCupQuizEnabled: 'false',
      app_musicQuizShareOGImage: JSON.stringify({
        default: `${origin}/files/wide/01-main-stage.svg`,
        worldCup: null,
      }),
      app_socialHandle: '@oblune',
      app_chatBlockedWords: JSON.stringify(BLOCKED_WORDS),
    },
  },
  waiting: new Set(),
  experiments: {},
  records: { analytics: [], monitoring: [], statistics: [] },
  links: new Map(),
}));
