/** On Android all code lies on the device already: fetching it early would only evaluate what may never be used. */
export const whenIdle = (_task: () => void) => {};
