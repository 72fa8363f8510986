import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useObluneAnimatedKeyboard } from '#/hooks/inputs/useObluneAnimatedKeyboard';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { ANIMATED_BUTTON_BOTTOM_SPACING } from './formLayout';

const GAP_ABOVE_KEYBOARD = 8;

/** Floats at the bottom of a form and rides on the open keyboard. */
export function FormButtonContainer({ children }: PropsWithChildren) {
  const { height } = useObluneAnimatedKeyboard();
  const restingPlace = useVerticalInsets().bottom + ANIMATED_BUTTON_BOTTOM_SPACING;
  const rPlace = useAnimatedStyle(() => ({
    bottom: Math.max(restingPlace, height.get() + GAP_ABOVE_KEYBOARD),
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
