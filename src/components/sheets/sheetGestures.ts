import {
  GESTURE_SOURCE,
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet';

/** A list that is flung back to its top takes the sheet along, and would close it. */
const useSheetGestures: BottomSheetProps['gestureEventsHandlersHook'] = () => {
  const { handleOnEnd: settle, ...others } = useGestureEventsHandlersDefault();
  const { animatedDetentsState, animatedPosition, animatedScrollableState } = useBottomSheetInternal();
  // Written inside the object below, it would be new in each render, and render all lists of the sheet again.
  const handleOnEnd: typeof settle = (source, event) => {
    'worklet';
    const isScrolled = source === GESTURE_SOURCE.CONTENT && animatedScrollableState.get().contentOffsetY > 0;
    const { highestDetentPosition = 0 } = animatedDetentsState.get();
    // The list only moves while the sheet is all the way up. From further down, the sheet takes the whole pull.
    const hasListMoved = isScrolled && animatedPosition.get() - highestDetentPosition < event.translationY;
    settle(source, hasListMoved ? { ...event, velocityY: Math.min(event.velocityY, 0) } : event);
  };
  return { ...others, handleOnEnd };
};

export const SHEET_GESTURES = { gestureEventsHandlersHook: useSheetGestures };
