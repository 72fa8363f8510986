import { performance } from 'node:perf_hooks';

// Captured before the app's script replaces them.
const { setTimeout, clearTimeout, setInterval, setImmediate } = globalThis;

type Job = (...args: any[]) => void;

export type Timers = ReturnType<typeof createTimers>;

/** Runs a job after the one that is running now, as a message from another thread would. */
export const later = (job: () => void) => void setImmediate(job);

/** Timers by number, as the app's script knows them. */
export function createTimers() {
  const timers = new Map<number, NodeJS.Timeout>();
  let last = 0;
  const start =
    (begin: (job: Job, delay: number) => NodeJS.Timeout) =>
    (job: Job, delay = 0, ...args: any[]) => {
      const id = ++last;
      timers.set(
        id,
        begin(() => job(...args), delay),
      );
      return id;
    };
  const stop = (id: number) => {
    clearTimeout(timers.get(id));
    timers.delete(id);
  };
  return {
    now: () => performance.now(),
    setTimeout: start(setTimeout),
    setInterval: start((job, delay) => setInterval(job, Math.max(delay, 1))),
    clearTimeout: stop,
    clearInterval: stop,
    wait: (ms: number) => new Promise<void>((resolve) => void setTimeout(resolve, ms)),
  };
}

/**
 * The timers that the app's script is given. Android stops them while the app is away, and then catches up. What has
 * happened before a timer was due reaches the script first, however busy the machine is.
 */
export function createScriptTimers(timers: Timers) {
  const running = new Set<number>();
  const late = new Map<number, () => void>();
  let isPaused = false;
  const start =
    (begin: Timers['setTimeout']) =>
    (job: Job, delay?: number, ...args: any[]) => {
      const run = () => {
        if (!running.has(id)) return;
        if (isPaused) late.set(id, run);
        else job(...args);
      };
      const id = begin(() => later(run), delay);
      running.add(id);
      return id;
    };
  const stop = (id: number) => {
    running.delete(id);
    late.delete(id);
    timers.clearTimeout(id);
  };
  return {
    setTimeout: start(timers.setTimeout),
    setInterval: start(timers.setInterval),
    clearTimeout: stop,
    clearInterval: stop,
    pause(next: boolean) {
      isPaused = next;
      if (isPaused) return;
      const due = [...late.values()];
      late.clear();
      due.forEach(later);
    },
  };
}
