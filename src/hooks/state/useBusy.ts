import { useRef, useState } from 'react';

/**
 * Runs one task at a time, and tells whether one is running. Requests in the meantime, as by a second tap,
 * are ignored.
 */
export function useBusy() {
  const isRunning = useRef(false);
  const [isBusy, setIsBusy] = useState(false);

  async function run<Result>(task: () => Promise<Result>): Promise<Result | undefined> {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setIsBusy(true);
    return task().finally(() => {
      isRunning.current = false;
      setIsBusy(false);
    });
  }

  return { isBusy, run };
}
