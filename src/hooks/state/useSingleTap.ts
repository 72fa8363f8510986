import { useRef } from 'react';

const DOUBLE_TAP_MS = 250;

/** Ignores the second tap of a double tap, which would hit whatever has replaced the first one's target. */
export function useSingleTap() {
  const tappedAt = useRef(-Infinity);

  return (act: () => void) => {
    const now = performance.now();
    if (now - tappedAt.current < DOUBLE_TAP_MS) return;
    tappedAt.current = now;
    act();
  };
}
