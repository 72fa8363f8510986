import { useRef } from 'react';

const DOUBLE_TAP_MS = 250;

/** Ignores the second tap of a double tap, which would hit whatever has replaced the first one's target. */
export function useSingleTap() {
  const isFree = useRef(true);

  return (act: () => void) => {
    if (!isFree.current) return;
    isFree.current = false;
    // A slow phone may take longer to show what the first tap has changed than the second one takes to come.
    requestAnimationFrame(() => setTimeout(() => (isFree.current = true), DOUBLE_TAP_MS));
    act();
  };
}
