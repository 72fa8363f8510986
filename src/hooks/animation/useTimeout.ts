import { useCallback, useEffect, useRef } from 'react';

/** Runs one timer at a time: a new one replaces the pending one, and none outlives its owner. */
export function useTimeout() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback((callback: () => void, delayMs: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(callback, delayMs);
  }, []);
}
