import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { useReducedMotion } from '#/platform/reduced-motion';
import { OBText, type OBTextProps } from './OBText';

interface Props extends Pick<OBTextProps, 'variant' | 'transform'> {
  children: string;
  width: number;
  textStyle?: StyleProp<TextStyle>;
  /** From the background's colour to a transparent one. */
  gradientColors?: readonly [string, string];
  holdOnStartDuration?: number;
  transitionDuration?: number;
  holdOnEndDuration?: number;
}

const FADE_WIDTH = 16;
const ACROSS = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** One line of text. When it is wider than its box it moves to and fro, so that all of it can be read. */
export function MarqueeText({
  children,
  width,
  variant,
  transform,
  textStyle,
  gradientColors,
  holdOnStartDuration = 2000,
  transitionDuration = 3000,
  holdOnEndDuration = 1500,
}: Props) {
  const [textWidth, setTextWidth] = useState(0);
  const isStill = useReducedMotion();
  const isInFront = useIsFocused();
  const shift = useSharedValue(0);
  const overflow = Math.max(0, textWidth - width);
  const moves = overflow > 0 && !isStill && isInFront;

  useEffect(() => {
    cancelAnimation(shift);
    shift.set(0);
    if (!moves) return;
    const move = (to: number) =>
      withTiming(to, { duration: transitionDuration, easing: Easing.inOut(Easing.quad) });
    shift.set(
      withRepeat(
        withSequence(withDelay(holdOnStartDuration, move(-overflow)), withDelay(holdOnEndDuration, move(0))),
        -1,
      ),
    );
  }, [children, moves, overflow, shift, holdOnStartDuration, transitionDuration, holdOnEndDuration]);
  const movingStyle = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));
  // Each edge fades while there is text beyond it.
  const leftFade = useAnimatedStyle(() => ({ opacity: Math.min(1, -shift.get() / FADE_WIDTH) }));
  const rightFade = useAnimatedStyle(() => ({ opacity: Math.min(1, (overflow + shift.get()) / FADE_WIDTH) }));

  return (
    <View style={[styles.box, { width }]}>
      <View style={styles.room}>
        <Animated.View
          style={[{ minWidth: width }, movingStyle]}
          onLayout={({ nativeEvent }) => setTextWidth(nativeEvent.layout.width)}
        >
          <OBText variant={variant} transform={transform} numberOfLines={1} style={textStyle}>
            {children}
          </OBText>
        </Animated.View>
      </View>
      {gradientColors && overflow > 0 && (
        <>
          <Animated.View pointerEvents="none" style={[styles.fade, styles.left, leftFade]}>
            <LinearGradient colors={gradientColors} {...ACROSS} style={styles.fill} />
          </Animated.View>
          <Animated.View pointerEvents="none" style={[styles.fade, styles.right, rightFade]}>
            <LinearGradient colors={[gradientColors[1], gradientColors[0]]} {...ACROSS} style={styles.fill} />
          </Animated.View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  // More than any text needs, so that none is cut to the box.
  room: { flexDirection: 'row', width: 10_000 },
  fill: { flex: 1 },
  fade: { position: 'absolute', top: 0, bottom: 0, width: FADE_WIDTH },
  left: { left: 0 },
  right: { right: 0 },
});
