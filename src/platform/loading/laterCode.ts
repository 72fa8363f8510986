import { createSubject } from '#/platform/observable';
import { whenIdle } from './whenIdle';

type Load = () => Promise<unknown>;

const waiting: Load[] = [];

/** Code that the first screen does without. It is loaded on demand, or when the app is idle. */
export function createLaterCode<Code>(load: () => Promise<Code>) {
  const code = createSubject<Code | undefined>(undefined);
  const getCode = async () => {
    const loaded = code.current() ?? (await load());
    code.set(loaded);
    return loaded;
  };
  waiting.push(getCode);
  return { load: getCode, current: code.current, subscribe: code.subscribe };
}

/** One chunk after the other, so that whatever the person does in the meantime comes first. */
export function loadLaterCode() {
  whenIdle(() => {
    const load = waiting.shift();
    if (!load) return;
    // Offline, it is loaded on demand.
    load()
      .catch(() => undefined)
      .finally(loadLaterCode);
  });
}
