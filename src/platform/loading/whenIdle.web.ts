const LONGEST_WAIT_MS = 2000;

/** Runs the task when the page is idle. */
export const whenIdle = (task: () => void) => {
  // Safari knows no idle callbacks.
  if ('requestIdleCallback' in globalThis) requestIdleCallback(task, { timeout: LONGEST_WAIT_MS });
  else setTimeout(task, LONGEST_WAIT_MS);
};
