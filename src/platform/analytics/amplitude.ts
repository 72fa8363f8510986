import { appState } from '#/platform/app-state';
import { openStore } from '#/platform/key-value-store';
import { createOutbox } from '#/platform/outbox';
import { sessionReplay } from '#/platform/session-replay';
import { createId } from './createId';

type Fields = Record<string, unknown>;

interface Config {
  url: string;
  apiKey: string;
}

const SESSION_TIMEOUT_MS = 30_000;
const OPTIONS = JSON.stringify({ min_id_length: 3 });

const store = openStore('Amplitude');

function makeDeviceId() {
  const id = createId();
  store.set('deviceId', id);
  return id;
}

/** Reports to Amplitude over its HTTP interface, in sessions that end when the app has been away for a while. */
export function createAmplitudeClient() {
  let config: Config | null = null;
  let userId: string | undefined;
  let deviceId = store.getString('deviceId') ?? makeDeviceId();
  let sessionId = Date.now();
  let leftAt: number | null = null;

  const outbox = createOutbox(() => {
    if (!config?.url || !config.apiKey) return null;
    const { url, apiKey } = config;
    return { url, frame: (events) => `{"api_key":"${apiKey}","events":${events},"options":${OPTIONS}}` };
  });

  const keepSession = () => {
    const now = Date.now();
    if (leftAt !== null && now - leftAt > SESSION_TIMEOUT_MS) {
      sessionId = now;
      sessionReplay.follow(sessionId);
    }
    leftAt = appState.current() === 'background' ? now : null;
  };
  appState.subscribe(keepSession);

  const send = (event: Fields) => {
    keepSession();
    const record = {
      ...event,
      user_id: userId,
      device_id: deviceId,
      session_id: sessionId,
      time: Date.now(),
      insert_id: createId(),
    };
    void sessionReplay
      .mark(record)
      .catch(() => record)
      .then(outbox.add);
  };

  const startReplay = async () => {
    if (config?.apiKey) await sessionReplay.start({ apiKey: config.apiKey, deviceId, sessionId });
  };

  return {
    async setup(next: Config) {
      config = next;
      outbox.open();
      await startReplay();
    },
    get user() {
      return { userId, deviceId };
    },
    setUserId(next: string) {
      userId = next;
    },
    track: (type: string, properties: Fields) => send({ event_type: type, event_properties: properties }),
    identify: (set: Fields, setOnce: Fields) =>
      send({ event_type: '$identify', user_properties: { $set: set, $setOnce: setOnce } }),
    /** From here on, the app is used by somebody else, and the service has to know. */
    async reset() {
      userId = undefined;
      deviceId = makeDeviceId();
      sessionId = Date.now();
      await startReplay();
    },
  };
}
