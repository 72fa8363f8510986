import { useRef } from 'react';

const DOUBLE_TAP_MS = 250;

/** Leaves out the second tap of a double tap: it would fall on whatever has come into the first one's place. */
export function useSingleTap() {
  const tappedAt = useRef(-Infinity);

  return (act: () => void) => {
    const now = performance.now();
    if (now - tappedAt.current < DOUBLE_TAP_MS) return;
    tappedAt.current = now;
    act();
  };
}
