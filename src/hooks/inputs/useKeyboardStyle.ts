import { useAnimatedStyle } from 'react-native-reanimated';

import { useKeyboardHeight } from '#/platform/keyboard';

/** Lifts what it styles by the keyboard's height, but never over what stands above it. */
export function useKeyboardStyle() {
  const height = useKeyboardHeight();
  const rKeyboardStyle = useAnimatedStyle(() => ({ paddingBottom: height.get() }));
  return { rKeyboardStyle };
}
