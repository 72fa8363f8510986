import { useAnimatedStyle } from 'react-native-reanimated';

import { useKeyboardHeight } from '#/platform/keyboard';

/** Keeps what it styles above the keyboard, which covers the room below it first. */
export function useRoomForKeyboard(roomBelow: number) {
  const height = useKeyboardHeight();
  return useAnimatedStyle(() => ({ paddingBottom: Math.max(0, height.get() - roomBelow) }));
}
