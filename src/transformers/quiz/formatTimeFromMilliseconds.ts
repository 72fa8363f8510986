import { padDigits } from '#/utils/padDigits';

/** Minutes, seconds and milliseconds, as in "01:23.456". An hour or more stays in the minutes. */
export function formatTimeFromMilliseconds(milliseconds: number) {
  const seconds = Math.floor(milliseconds / 1000);
  return `${padDigits(seconds / 60)}:${padDigits(seconds % 60)}.${padDigits(milliseconds % 1000, 3)}`;
}
