import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

interface Scrollable {
  scrollToOffset?(options: { offset: number; animated?: boolean }): void;
  scrollTo?(options: { y: number; animated?: boolean }): void;
}

/** A reference for a tab's list: it scrolls up when the tab that is shown is pressed again. */
export function useScrollToTopRef<List extends Scrollable>({ callback }: { callback?: () => void } = {}) {
  const ref = useRef<List>(null);
  const latestCallback = useRef(callback);
  useEffect(() => {
    latestCallback.current = callback;
  }, [callback]);
  const target = useRef({
    scrollToTop() {
      if (ref.current?.scrollToOffset) ref.current.scrollToOffset({ offset: 0, animated: true });
      else ref.current?.scrollTo?.({ y: 0, animated: true });
      latestCallback.current?.();
    },
  });
  useScrollToTop(target);
  return ref;
}
