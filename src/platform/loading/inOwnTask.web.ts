/** Errors that libraries catch on the way would each make the browser read the whole bundle again, if that were still running. */
export const inOwnTask = (start: () => void) => queueMicrotask(start);
