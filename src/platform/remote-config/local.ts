import { growingPause } from '#/utils/growingPause';
import { inTime } from '#/utils/inTime';
import { wait } from '#/utils/wait';
import type { FetchRecord, RemoteConfig, RemoteConfigSettings } from './types';

interface Answer {
  values: Record<string, string>;
  version: number;
}

let settings: RemoteConfigSettings | null = null;
let defaults: Record<string, string> = {};
let fetched: Answer | null = null;
let active: Answer | null = null;
let lastFetch: FetchRecord = { status: 'no_fetch_yet', time: 0 };

/** Anything but a configuration must not replace the one that is known. */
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

/** Remote configuration by the local backend. */
export const remoteConfig: RemoteConfig = {
  setDefaults(next) {
    defaults = next;
  },
  setSettings(next) {
    settings = next;
  },
  async fetchAndActivate() {
    if (!settings?.url) throw new Error('Remote configuration has no address');
    const isFresh = Date.now() - lastFetch.time < settings.minimumFetchIntervalMs;
    if (!isFresh) await fetchValues(settings);
    return remoteConfig.activate();
  },
  async activate() {
    const hasChanged = changedKeys(active, fetched).length > 0;
    active = fetched;
    return hasChanged;
  },
  getValue(key) {
    const remote = active?.values[key];
    if (remote !== undefined) return { text: remote, source: 'remote' };
    const fallback = defaults[key];
    return fallback === undefined ? { text: '', source: 'static' } : { text: fallback, source: 'default' };
  },
  get lastFetch() {
    return lastFetch;
  },
  /** Asks for the next change and waits until the service has one. */
  onUpdate(listener, onError) {
    let isStopped = false;
    const abort = new AbortController();

    const listen = async () => {
      for (let failures = 0; !isStopped;) {
        try {
          if (!settings?.url) {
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
          await wait(growingPause(failures++));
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
