/**
 * Runs at once, then drops further calls until `quietMilliseconds` have passed without one.
 * A dropped call gets the result of the last run.
 */
export function dropRepeats<Arguments extends unknown[], Result>(
  action: (...args: Arguments) => Result,
  quietMilliseconds: number,
) {
  let lastCall = -Infinity;
  let lastResult: Result;

  return (...args: Arguments): Result => {
    const isRepeat = Date.now() - lastCall < quietMilliseconds;
    lastCall = Date.now();
    if (!isRepeat) lastResult = action(...args);
    return lastResult;
  };
}
