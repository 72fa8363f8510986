import { inTime } from '#/utils/inTime';
import { wait } from '#/utils/wait';

export type ValueSource = 'remote' | 'default' | 'static';

export interface RemoteValue {
  text: string;
  source: ValueSource;
}

export interface RemoteConfigSettings {
  url: string;
  minimumFetchIntervalMs: number;
  fetchTimeoutMs: number;
}

interface Answer {
  values: Record<string, string>;
  version: number;
}

type UpdateListener = (updatedKeys: string[]) => void;

let settings: RemoteConfigSettings | null = null;
let defaults: Record<string, string> = {};
let fetched: Answer | null = null;
let active: Answer | null = null;
let lastFetch: { status: 'no_fetch_yet' | 'success' | 'failure'; time: number } = {
  status: 'no_fetch_yet',
  time: 0,
};

/** What is no configuration must not take the place of the one that is known. */
async function readAnswer(response: Response): Promise<Answer> {
  if (!response.ok) throw new Error(`Remote configuration answered with status ${response.status}`);
  const { values, version } = ((await response.json()) ?? {}) as Partial<Answer>;
  if (!values || typeof values !== 'object' || typeof version !== 'number') {
    throw new Error('Remote configuration answered without values');
  }
  return { values, version };
}

async function fetchValues({ url, fetchTimeoutMs }: RemoteConfigSettings) {
  try {
    fetched = await inTime(fetchTimeoutMs, async (signal) => readAnswer(await fetch(url, { signal })));
    lastFetch = { status: 'success', time: Date.now() };
  } catch (error) {
    lastFetch = { ...lastFetch, status: 'failure' };
    throw error;
  }
}

const changedKeys = (before: Answer | null, after: Answer | null) =>
  [...new Set([...Object.keys(before?.values ?? {}), ...Object.keys(after?.values ?? {})])].filter(
    (key) => before?.values[key] !== after?.values[key],
  );

/** Values that change without a release, over plain HTTP. */
export const remoteConfig = {
  setDefaults(next: Record<string, string>) {
    defaults = next;
  },
  setSettings(next: RemoteConfigSettings) {
    settings = next;
  },
  /** Answers whether other values than before hold now. */
  async fetchAndActivate() {
    if (!settings?.url) throw new Error('Remote configuration has no address');
    const isFresh = Date.now() - lastFetch.time < settings.minimumFetchIntervalMs;
    if (!isFresh) await fetchValues(settings);
    return remoteConfig.activate();
  },
  activate() {
    const hasChanged = changedKeys(active, fetched).length > 0;
    active = fetched;
    return hasChanged;
  },
  getValue(key: string): RemoteValue {
    const remote = active?.values[key];
    if (remote !== undefined) return { text: remote, source: 'remote' };
    const fallback = defaults[key];
    return fallback === undefined ? { text: '', source: 'static' } : { text: fallback, source: 'default' };
  },
  get lastFetch() {
    return lastFetch;
  },
  /** Asks for the next change and waits until the service has one; returns the function that stops asking. */
  onUpdate(listener: UpdateListener, onError: (error: unknown) => void) {
    let isStopped = false;
    const abort = new AbortController();

    const listen = async () => {
      for (let failures = 0; !isStopped;) {
        try {
          if (!settings) {
            await wait(500);
            continue;
          }
          const known = fetched?.version ?? 0;
          const answer = await fetch(`${settings.url}/updates?version=${known}`, { signal: abort.signal });
          const next = answer.status === 204 ? null : await readAnswer(answer);
          failures = 0;
          if (!next) continue;
          const previous = fetched;
          fetched = next;
          listener(changedKeys(previous, fetched));
        } catch (error) {
          if (isStopped) return;
          if (failures === 0) onError(error);
          failures++;
          await wait(Math.min(60_000, 1000 * 2 ** failures));
        }
      }
    };
    void listen();

    return () => {
      isStopped = true;
      abort.abort();
    };
  },
};
