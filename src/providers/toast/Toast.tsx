import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { OBText } from '#/components/text/OBText';
import { useBottomTabBarHeight, useNotchHeight } from '#/hooks/navigation/useBottomTabBarHeight';
import { useToastRoom } from '#/hooks/navigation/useFloatingRoom';
import { hasModalSheet } from '#/hooks/sheets/modalSheets';
import { areTabsCovered } from '#/navigation/areTabsCovered';
import { useFrame } from '#/platform/frame';
import { useKeyboardHeight } from '#/platform/keyboard';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import type { StackedToast } from './stackedToasts';

const DISMISS_DISTANCE = 50;
/** Below a header. */
const GAP = 8;

/** Screens over the tabs have their buttons at the bottom, so their toasts go below the header. */
const isFootTaken = () => hasModalSheet() || areTabsCovered();

/** Browsers draw the dimmed screen twice around a scaled card that shares a layer with it. */
const OWN_LAYER = { willChange: 'transform' } as ViewStyle;

interface Props {
  toast: StackedToast;
  onDismiss: (number: number) => void;
  delay?: number;
}

export function Toast({ toast, onDismiss, delay = 5000 }: Props) {
  const { id, number, title, leading, trailing, autodismiss, style, blurIntensity = 0 } = toast;
  const { width } = useFrame();
  const aboveTabBar = useBottomTabBarHeight() + useToastRoom();
  const notchHeight = useNotchHeight();
  const { top: topInset, bottom: bottomInset } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const [edge] = useState(() => (isFootTaken() || keyboardHeight.get() > 0 ? 'top' : 'bottom'));
  const restingPlace = edge === 'top' ? topInset + HEADER_HEIGHT + GAP : aboveTabBar;

  const distance = useSharedValue(id === 0 ? -(notchHeight + 50) : restingPlace + (id - 1) * bottomInset);
  const shift = useSharedValue(0);
  const isSwiped = useSharedValue(false);

  useEffect(() => distance.set(withSpring(restingPlace + 20 * id)), [distance, restingPlace, id]);

  const leave = useCallback(() => onDismiss(number), [onDismiss, number]);
  const slideOut = useCallback(() => {
    shift.set(
      withTiming(-width, undefined, (isFinished) => {
        'worklet';
        if (isFinished) scheduleOnRN(leave);
      }),
    );
  }, [shift, width, leave]);

  const isInFront = id === 0;
  useEffect(() => {
    if (!autodismiss || !isInFront) return;
    const timer = setTimeout(slideOut, delay);
    return () => clearTimeout(timer);
  }, [autodismiss, isInFront, delay, slideOut]);

  const swipe = Gesture.Pan()
    .enabled(isInFront)
    .onBegin(() => isSwiped.set(true))
    .onUpdate(({ translationX }) => {
      if (translationX <= 0) shift.set(translationX);
    })
    .onEnd(({ translationX }) => {
      if (translationX < -DISMISS_DISTANCE) scheduleOnRN(slideOut);
      else shift.set(withSpring(0));
    })
    .onFinalize(() => isSwiped.set(false));

  const cardStyle = useAnimatedStyle(() => ({
    [edge]: distance.get(),
    transform: [
      { translateX: shift.get() },
      { scale: withTiming((1 - 0.05 * id) * (isSwiped.get() ? 0.96 : 1)) },
    ],
  }));
  const rowStyle = useAnimatedStyle(() => ({ opacity: withTiming(id <= 1 ? 1 : 0) }));

  return (
    <GestureDetector gesture={swipe}>
      <Animated.View
        role="status"
        aria-live="polite"
        style={[
          styles.container,
          OWN_LAYER,
          {
            width: width * 0.9,
            left: width * 0.05,
            zIndex: 1000 - id,
            boxShadow: `0 0 ${Math.max(10 - 2 * id, 5)}px ${Color.WHITE_10}`,
          },
          style?.container,
          cardStyle,
        ]}
      >
        <ObluneBlurView intensity={blurIntensity} style={styles.card}>
          <Animated.View style={[styles.row, rowStyle]}>
            {leading && <View style={styles.side}>{leading()}</View>}
            <View style={styles.title}>
              {typeof title === 'string' ? (
                <OBText variant="14RegularParagraph" color={Color.WHITE}>
                  {title}
                </OBText>
              ) : (
                title()
              )}
            </View>
            {trailing && <View style={styles.side}>{trailing()}</View>}
          </Animated.View>
        </ObluneBlurView>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', borderRadius: 8 },
  card: {
    overflow: 'hidden',
    borderRadius: 8,
    paddingVertical: 16,
    paddingHorizontal: 16,
    backgroundColor: Color.DARK_GRAY,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  side: { height: '100%', justifyContent: 'center' },
});
