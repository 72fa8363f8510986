const LONGEST_WAIT_MS = 100;

/** The browser's own, for lists: a busy page is never idle, and they would wait for ever to draw their next rows. */
const requestIdle = (task: () => void) =>
  'requestIdleCallback' in globalThis
    ? requestIdleCallback(task, { timeout: LONGEST_WAIT_MS })
    : setTimeout(task);

export default requestIdle;
