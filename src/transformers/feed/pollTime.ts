const POLL_DURATION_HOURS = 24;
const SECONDS_IN_HOUR = 3600;
const SECONDS_IN_MINUTE = 60;

const toTwoDigits = (value: number) => String(value).padStart(2, '0');

/** By this phone's clock: a poll has no end of its own. */
export function getPollSecondsLeft(createdAt: string) {
  const end = Date.parse(createdAt) + POLL_DURATION_HOURS * SECONDS_IN_HOUR * 1000;
  return Math.max(0, Math.floor((end - Date.now()) / 1000));
}

export const isPollExpiredOnClient = (createdAt: string) => getPollSecondsLeft(createdAt) === 0;

export const formatTimeLeft = (seconds: number) =>
  [
    Math.floor(seconds / SECONDS_IN_HOUR),
    Math.floor((seconds % SECONDS_IN_HOUR) / SECONDS_IN_MINUTE),
    seconds % SECONDS_IN_MINUTE,
  ]
    .map(toTwoDigits)
    .join(':');
