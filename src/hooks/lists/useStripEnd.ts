import { useRef, type RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * Returns the props with which a horizontal strip stays within its end when it becomes shorter: Android leaves
 * it behind. With `showsAdded` it also goes to its end when it becomes longer.
 */
export function useStripEnd(strip: RefObject<{ scrollToEnd(): void } | null>, showsAdded = false) {
  const lastWidth = useRef(0);
  const rightEdge = useRef(0);
  return {
    scrollEventThrottle: 16,
    onScroll({ nativeEvent: { contentOffset, layoutMeasurement } }: NativeSyntheticEvent<NativeScrollEvent>) {
      rightEdge.current = contentOffset.x + layoutMeasurement.width;
    },
    onContentSizeChange(width: number) {
      const hasGrown = lastWidth.current > 0 && width > lastWidth.current;
      if ((showsAdded && hasGrown) || width < rightEdge.current) strip.current?.scrollToEnd();
      lastWidth.current = width;
    },
  };
}
