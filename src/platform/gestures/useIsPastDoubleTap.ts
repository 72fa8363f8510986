import { useEffect, useState } from 'react';

export const DOUBLE_TAP_MS = 400;

/** False while a tap may still be the second one on what has opened the component. */
export function useIsPastDoubleTap(wait = DOUBLE_TAP_MS) {
  const [isPast, setIsPast] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsPast(true), wait);
    return () => clearTimeout(timer);
  }, [wait]);
  return isPast;
}
