const POLL_DURATION_HOURS = 24;

/** By this phone's clock: a poll has no end of its own. */
export function getPollSecondsLeft(createdAt: string) {
  const end = Date.parse(createdAt) + POLL_DURATION_HOURS * 3_600_000;
  return Math.max(0, Math.floor((end - Date.now()) / 1000));
}

export const isPollExpiredOnClient = (createdAt: string) => getPollSecondsLeft(createdAt) === 0;
