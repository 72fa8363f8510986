/**
 * While the bundle's own script is still running, each error that a library catches would make the browser
 * parse the whole bundle again.
 */
export const inOwnTask = (start: () => void) => queueMicrotask(start);
