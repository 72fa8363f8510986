import { useEffect, useRef } from 'react';

/** Tells later whether the part that asks still stands on its screen. */
export function useIsShown() {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);
  return () => isShown.current;
}
