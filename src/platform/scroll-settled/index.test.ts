import { renderHook } from '@testing-library/react';

import { useScrollSettled } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const at = (y: number) => ({ nativeEvent: { contentOffset: { x: 0, y } } }) as never;

test('a movement settles once, where it ended, and never under a finger', () => {
  const onSettled = jest.fn();
  const { result, unmount } = renderHook(() => useScrollSettled(onSettled));
  const scroll = (y: number, pause: number) => {
    result.current.onScroll(at(y));
    jest.advanceTimersByTime(pause);
  };

  scroll(10, 50);
  scroll(90, 50);
  scroll(120, 500);
  expect(onSettled.mock.calls).toEqual([[{ x: 0, y: 120 }]]);

  result.current.onScrollBeginDrag();
  scroll(200, 1000);
  expect(onSettled).toHaveBeenCalledTimes(1);
  result.current.onScrollEndDrag();
  jest.advanceTimersByTime(500);
  expect(onSettled).toHaveBeenLastCalledWith({ x: 0, y: 200 });

  scroll(300, 0);
  unmount();
  jest.advanceTimersByTime(500);
  expect(onSettled).toHaveBeenCalledTimes(2);
});
