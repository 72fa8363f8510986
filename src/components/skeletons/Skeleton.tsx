import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { useReducedMotion } from '#/platform/reduced-motion';
import { Color } from '#/theme/Color';

interface SkeletonProps {
  /** The whole width when not given. */
  width?: DimensionValue;
  height?: DimensionValue;
  /** "round" rounds the ends fully, which makes a square a circle. */
  radius?: number | 'round' | 'square';
  /** On a card the block is fainter. */
  onCard?: boolean;
  style?: StyleProp<ViewStyle>;
}

const PULSE: CSSAnimationProperties = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.5 } },
  animationDuration: 1000,
  animationTimingFunction: 'ease-in-out',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
};
const RADII = { round: 999, square: 0 };

export function Skeleton({ width = '100%', height, radius = 8, onCard, style }: SkeletonProps) {
  const isStill = useReducedMotion();
  return (
    <Animated.View
      aria-hidden
      style={[
        {
          width,
          height,
          borderRadius: typeof radius === 'number' ? radius : RADII[radius],
          backgroundColor: onCard ? Color.WHITE_5 : Color.WHITE_10,
        },
        !isStill && PULSE,
        style,
      ]}
    />
  );
}
