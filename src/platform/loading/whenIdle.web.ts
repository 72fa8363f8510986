const LONGEST_WAIT_MS = 2000;
const REST_MS = 500;

let scrolledAt = -REST_MS;
globalThis.document?.addEventListener('scroll', () => (scrolledAt = performance.now()), {
  capture: true,
  passive: true,
});

/** Runs the task when the page is idle, and never while somebody scrolls. */
export function whenIdle(task: () => void) {
  const start = () => {
    if (performance.now() - scrolledAt < REST_MS) setTimeout(whenIdle, REST_MS, task);
    else task();
  };
  // Safari knows no idle callbacks.
  if ('requestIdleCallback' in globalThis) requestIdleCallback(start, { timeout: LONGEST_WAIT_MS });
  else setTimeout(start, LONGEST_WAIT_MS);
}
