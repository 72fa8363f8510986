import { useEffect } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';

import { useKeyboardHeight, useKeyboardShown } from '#/platform/keyboard';

export type KeyboardState = 'opening' | 'open' | 'closing' | 'closed';

/** The keyboard's height on every frame of its movement, and what it is doing. */
export function useObluneAnimatedKeyboard() {
  const height = useKeyboardHeight();
  const isShown = useKeyboardShown();
  const state = useSharedValue<KeyboardState>(isShown ? 'open' : 'closed');

  useAnimatedReaction(
    () => height.get(),
    (now, before) => {
      if (before !== null && now !== before && now > 0) state.set(now > before ? 'opening' : 'closing');
    },
  );
  useEffect(() => state.set(isShown ? 'open' : 'closed'), [isShown, state]);

  return { height, state };
}
