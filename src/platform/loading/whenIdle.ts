/**
 * On Android all code is on the device already: loading it early would only evaluate what may never be used.
 */
export const whenIdle = (_task: () => void) => {};
