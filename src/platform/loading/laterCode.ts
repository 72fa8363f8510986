import { whenIdle } from './whenIdle';

type Load = () => Promise<unknown>;

const waiting: Load[] = [];

/** Code that the first screen does without. It is loaded when it is asked for, and otherwise when the app is idle. */
export function createLaterCode<Code>(load: () => Promise<Code>) {
  let code: Code | undefined;
  const getCode = async () => (code ??= await load());
  waiting.push(getCode);
  return { load: getCode, current: () => code };
}

/** One piece after the other, so that what the person does meanwhile comes first. */
export function loadLaterCode() {
  whenIdle(() => {
    const load = waiting.shift();
    if (!load) return;
    // Without a connection it comes when it is asked for.
    load()
      .catch(() => undefined)
      .finally(loadLaterCode);
  });
}
