import { SessionReplayPlugin } from '@amplitude/plugin-session-replay-react-native';

import type { RecordedSession, SessionReplay } from './types';

const SAMPLE_RATE = 0.05;
const ERRORS_ONLY = 1;

type Setup = Parameters<SessionReplayPlugin['setup']>;
type Event = Parameters<SessionReplayPlugin['execute']>[0];

let plugin: SessionReplayPlugin | null = null;
/** The plugin reads the session from this object at each event. */
let recorded: (RecordedSession & { serverZone: 'US' }) | null = null;

export const sessionReplay: SessionReplay = {
  async start(session) {
    await plugin?.teardown();
    plugin = new SessionReplayPlugin({
      sampleRate: SAMPLE_RATE,
      logLevel: ERRORS_ONLY,
      // By default, recordings show every text on the screen, private messages included.
      privacyConfig: { maskLevel: 'conservative' },
    });
    recorded = { ...session, serverZone: 'US' };
    await plugin.setup(recorded as Setup[0], {} as Setup[1]);
  },
  follow(sessionId) {
    if (recorded) recorded.sessionId = sessionId;
  },
  async mark(event) {
    if (!plugin) return event;
    return ((await plugin.execute(event as Event)) ?? event) as typeof event;
  },
};
