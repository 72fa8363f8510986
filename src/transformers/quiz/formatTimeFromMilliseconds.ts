const padded = (value: number, digits: number) => String(value).padStart(digits, '0');

/** Minutes, seconds and milliseconds, as in "01:23.456". An hour or more stays in the minutes. */
export function formatTimeFromMilliseconds(milliseconds: number) {
  const seconds = Math.floor(milliseconds / 1000);
  return `${padded(Math.floor(seconds / 60), 2)}:${padded(seconds % 60, 2)}.${padded(milliseconds % 1000, 3)}`;
}
