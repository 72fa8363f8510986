/** Pauses are over at once, and the time that they take has passed. */
const now = Date.now;
let paused = 0;
Date.now = () => now() + paused;

export const sendAgainNow = () => {};
export const waitToSendAgain = async (triedBefore: number) => void (paused += 1000 * 2 ** triedBefore);
