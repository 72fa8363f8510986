import { useRef, useState, type PropsWithChildren } from 'react';
import type { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useInert } from '#/platform/inert';
import { clamp } from '#/utils/clamp';
import { usePlayerSheetControls } from '../PlayerSheetControls';
import { useOnSheetRaised } from '../sheet/useOnSheetRaised';

/** Appears as the sheet rises. While it is below the screen's edge, nothing in it can be reached. */
export function FadingSection({ children }: PropsWithChildren) {
  const ref = useRef<View>(null);
  const { animatedIndex } = usePlayerSheetControls();
  const [isHidden, setIsHidden] = useState(() => animatedIndex.get() <= 0);
  const appearing = useAnimatedStyle(() => ({ opacity: clamp(2 * animatedIndex.get(), 0, 1) }));
  useOnSheetRaised((isRaised) => setIsHidden(!isRaised));
  useInert(ref, isHidden);
  return (
    <Animated.View ref={ref} aria-hidden={isHidden} style={appearing}>
      {children}
    </Animated.View>
  );
}
