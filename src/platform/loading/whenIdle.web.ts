import { isScrolling } from './isScrolling';

const LONGEST_WAIT_MS = 2000;
const RETRY_MS = 500;

/** Runs the task when the page is idle, and never while somebody scrolls. */
export function whenIdle(task: () => void) {
  const start = () => {
    if (isScrolling()) setTimeout(whenIdle, RETRY_MS, task);
    else task();
  };
  // Safari knows no idle callbacks.
  if ('requestIdleCallback' in globalThis) requestIdleCallback(start, { timeout: LONGEST_WAIT_MS });
  else setTimeout(start, LONGEST_WAIT_MS);
}
