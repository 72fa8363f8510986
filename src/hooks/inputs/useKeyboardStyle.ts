import { useAnimatedStyle } from 'react-native-reanimated';

import { useKeyboardHeight } from '#/platform/keyboard';

/** Lifts what it styles by the keyboard's height. */
export function useKeyboardStyle() {
  const height = useKeyboardHeight();
  const rKeyboardStyle = useAnimatedStyle(() => ({ transform: [{ translateY: -height.get() }] }));
  return { rKeyboardStyle };
}
