import { useCallback, useEffect, useRef } from 'react';

/** One repeating timer at a time, which ends with its owner. */
export function useInterval() {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const resetInterval = useCallback(() => clearInterval(timer.current), []);
  const runInterval = useCallback((callback: () => void, delayMs: number) => {
    clearInterval(timer.current);
    timer.current = setInterval(callback, delayMs);
  }, []);
  useEffect(() => resetInterval, [resetInterval]);
  return { runInterval, resetInterval };
}
