export const inOwnTask = (start: () => void) => start();
