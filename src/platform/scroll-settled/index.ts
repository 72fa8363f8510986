import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Longer than the gap between two events of one movement, on a slow phone too. */
const QUIET_MS = 120;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * Returns the props with which a scroll view calls `onSettled` where it comes to rest. A wheel reports
 * neither drag nor momentum, so rest means a short silence while no finger holds the view.
 */
export function useScrollSettled(onSettled: (offset: NativeScrollEvent['contentOffset']) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const offset = useRef<NativeScrollEvent['contentOffset'] | null>(null);
  const isHeld = useRef(false);
  const listener = useRef(onSettled);
  const settle = () => {
    if (offset.current) listener.current(offset.current);
    offset.current = null;
  };

  const waitForRest = () => {
    clearTimeout(timer.current);
    if (!isHeld.current && offset.current) timer.current = setTimeout(settle, QUIET_MS);
  };

  useEffect(() => {
    listener.current = onSettled;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    scrollEventThrottle: 16,
    onScroll(event: ScrollEvent) {
      offset.current = event.nativeEvent.contentOffset;
      waitForRest();
    },
    onScrollBeginDrag() {
      isHeld.current = true;
      clearTimeout(timer.current);
    },
    onScrollEndDrag() {
      isHeld.current = false;
      waitForRest();
    },
  };
}
