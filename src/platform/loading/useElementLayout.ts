import { useLayoutEffect, type RefObject } from 'react';
import type { LayoutRectangle } from 'react-native';

interface Event {
  nativeEvent: { layout: LayoutRectangle; target: HTMLElement };
  timeStamp: number;
}
type Listener = (event: Event) => void;

const listeners = new WeakMap<HTMLElement, Listener>();

/**
 * Measures at once, while it costs nothing, and reports together what came together. What is covered has no box, but
 * keeps its size as on a phone: tabs without a width would forget the pages beside the open one.
 */
const observer = new ResizeObserver((entries) => {
  const events = entries.filter(({ target }) => target.getClientRects().length > 0).map(describe);
  setTimeout(() => events.forEach((event) => listeners.get(event.nativeEvent.target)?.(event)));
});

function describe(entry: ResizeObserverEntry): Event {
  const target = entry.target as HTMLElement;
  const layout = { ...placeOf(target), width: target.offsetWidth, height: target.offsetHeight };
  return { nativeEvent: { layout, target }, timeStamp: Date.now() };
}

/** Within the view around it. */
function placeOf({ offsetLeft, offsetTop, offsetParent, parentElement }: HTMLElement) {
  const { clientLeft, clientTop, scrollLeft, scrollTop } = parentElement!;
  return offsetParent === parentElement
    ? { x: offsetLeft + clientLeft - scrollLeft, y: offsetTop + clientTop - scrollTop }
    : { x: offsetLeft - parentElement!.offsetLeft, y: offsetTop - parentElement!.offsetTop };
}

/** Calls `onLayout` whenever the view changes its size. */
export default function useElementLayout(ref: RefObject<HTMLElement | null>, onLayout?: Listener | null) {
  const isHeard = typeof onLayout === 'function';
  useLayoutEffect(() => {
    if (ref.current && isHeard) listeners.set(ref.current, onLayout);
  }, [ref, isHeard, onLayout]);
  useLayoutEffect(() => {
    const view = ref.current;
    if (!view || !isHeard) return undefined;
    observer.observe(view);
    return () => {
      observer.unobserve(view);
      listeners.delete(view);
    };
  }, [ref, isHeard]);
}
