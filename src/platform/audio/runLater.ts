import { appState } from '#/platform/app-state';

interface Task {
  dueAt: number;
  run: () => void;
}

const tasks = new Set<Task>();

/**
 * Runs what has become due. Android stops the timers of an app that is away, but not the events of its player, so
 * each of them catches up.
 */
export function runDueTasks() {
  const now = Date.now();
  [...tasks].filter(({ dueAt }) => dueAt <= now).forEach(({ run }) => run());
}

appState.subscribe(runDueTasks);

/** A timer that also runs while the app is in the background. Returns the function that cancels it. */
export function runLater(callback: () => void, delayMs: number): () => void {
  const task: Task = {
    dueAt: Date.now() + delayMs,
    run() {
      cancel();
      callback();
    },
  };
  const timer = setTimeout(task.run, delayMs);
  const cancel = () => {
    clearTimeout(timer);
    tasks.delete(task);
  };
  tasks.add(task);
  return cancel;
}

/** Runs the action once the calls have stopped for a while, with what the last one said. */
export function debounce<Arguments extends unknown[]>(action: (...args: Arguments) => void, delayMs: number) {
  let cancelPending: (() => void) | null = null;
  const cancel = () => {
    cancelPending?.();
    cancelPending = null;
  };
  const call = (...args: Arguments) => {
    cancel();
    cancelPending = runLater(() => {
      cancelPending = null;
      action(...args);
    }, delayMs);
  };
  return { call, cancel, isPending: () => cancelPending !== null };
}
