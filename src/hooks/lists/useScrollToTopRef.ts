import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';

import { useSteady } from '#/hooks/state/useSteady';

interface Scrollable {
  scrollToOffset?(options: { offset: number; animated?: boolean }): void;
  scrollTo?(options: { y: number; animated?: boolean }): void;
}

/** A reference for a tab's list: it scrolls up when the tab that is shown is pressed again. */
export function useScrollToTopRef<List extends Scrollable>({ callback }: { callback?: () => void } = {}) {
  const ref = useRef<List>(null);
  const scrollToTop = useSteady(() => {
    if (ref.current?.scrollToOffset) ref.current.scrollToOffset({ offset: 0, animated: true });
    else ref.current?.scrollTo?.({ y: 0, animated: true });
    callback?.();
  });
  useScrollToTop(useRef({ scrollToTop }));
  return ref;
}
