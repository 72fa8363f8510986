import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useObluneAnimatedKeyboard } from '#/hooks/inputs/useObluneAnimatedKeyboard';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { ANIMATED_BUTTON_BOTTOM_SPACING } from './formLayout';

interface Props {
  gapAboveKeyboard?: number;
  /** Above the safe area's end, while the keyboard is closed. */
  gapAtRest?: number;
}

/** Floats at the bottom of a form and rides on the open keyboard. */
export function FormButtonContainer({
  gapAboveKeyboard = 8,
  gapAtRest = ANIMATED_BUTTON_BOTTOM_SPACING,
  children,
}: PropsWithChildren<Props>) {
  const { height } = useObluneAnimatedKeyboard();
  const restingPlace = useVerticalInsets().bottom + gapAtRest;
  const rPlace = useAnimatedStyle(() => ({
    bottom: Math.max(restingPlace, height.get() + gapAboveKeyboard),
  }));
  return (
    <Animated.View pointerEvents="box-none" style={[styles.area, rPlace]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
