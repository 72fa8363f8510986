import { useLayoutEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/** Covered screens aren't drawn, and nothing in them takes the focus before they are. */
const UNTIL_DRAWN_MS = 50;

/** A field would bring the keyboard back with it. */
const canReturnTo = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLElement && !element.matches('input, textarea');

/** Takes what is covered out of reach. Once it is there again, the focus is back where it was. */
export function useInert(ref: RefObject<View | null>, isInert: boolean) {
  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    if (!element || !isInert) return;
    const focused = element.contains(document.activeElement) ? document.activeElement : null;
    element.inert = true;
    return () => {
      element.inert = false;
      if (!canReturnTo(focused)) return;
      setTimeout(() => {
        if (document.activeElement === document.body) focused.focus({ preventScroll: true });
      }, UNTIL_DRAWN_MS);
    };
  }, [ref, isInert]);
}
