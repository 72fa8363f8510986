import { renderHook } from '@testing-library/react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useStripEnd } from './useStripEnd';

const SCREEN = 390;

it.each([
  ['the last item is removed at the end', { offset: 312, widths: [702, 476], times: 1 }],
  [
    'an item is removed, and others still reach beyond the screen',
    { offset: 80, widths: [702, 476], times: 0 },
  ],
  ['an item is added', { offset: 0, widths: [476, 702], times: 1 }],
  ['it opens with its items', { offset: 0, widths: [702], times: 0 }],
])('a strip goes to its end only if it has to: %s', (_, { offset, widths, times }) => {
  const scrollToEnd = jest.fn();
  const { result } = renderHook(() => useStripEnd({ current: { scrollToEnd } }, true));
  result.current.onScroll({
    nativeEvent: { contentOffset: { x: offset, y: 0 }, layoutMeasurement: { width: SCREEN, height: 244 } },
  } as NativeSyntheticEvent<NativeScrollEvent>);
  widths.forEach((width) => result.current.onContentSizeChange(width));
  expect(scrollToEnd).toHaveBeenCalledTimes(times);
});
