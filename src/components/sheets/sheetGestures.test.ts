import { renderHook } from '@testing-library/react';

import { SHEET_GESTURES } from './sheetGestures';

const TOP = 40;
const CONTENT = 3;
const mockSettle = jest.fn();
const mockSheet = { position: 0, listOffset: 0 };
jest.mock('@gorhom/bottom-sheet', () => ({
  GESTURE_SOURCE: { CONTENT: 3 },
  useGestureEventsHandlersDefault: () => ({ handleOnEnd: mockSettle }),
  useBottomSheetInternal: () => ({
    animatedDetentsState: { get: () => ({ highestDetentPosition: 40 }) },
    animatedPosition: { get: () => mockSheet.position },
    animatedScrollableState: { get: () => ({ contentOffsetY: mockSheet.listOffset }) },
  }),
}));

test.each([
  ['a list flung back to its top leaves the sheet open', TOP + 50, 150, 200, 3000, 0],
  ['a sheet that followed its list down can be flung up again', TOP + 400, 150, 550, -3000, -3000],
  ['an unscrolled list can be flung closed', TOP + 200, 0, 200, 3000, 3000],
  ['a half-open sheet can be flung closed, though its list has scrolled', TOP + 380, 60, 80, 3000, 3000],
  ['a half-open sheet can be flung open, though its list has scrolled', TOP + 240, 60, -60, -3000, -3000],
])('%s', (_, position, listOffset, translationY, velocityY, keptSpeed) => {
  Object.assign(mockSheet, { position, listOffset });
  const { result } = renderHook(() => SHEET_GESTURES.gestureEventsHandlersHook!());
  result.current.handleOnEnd(CONTENT, { translationY, velocityY } as never);
  expect(mockSettle).toHaveBeenLastCalledWith(CONTENT, { translationY, velocityY: keptSpeed });
});
