import { useId } from 'react';
import Animated, { useAnimatedProps, type SharedValue } from 'react-native-reanimated';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';

import { Color } from '#/theme/Color';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

interface Props {
  /** From 0 to 100, followed on every frame. */
  percentage: SharedValue<number>;
  radius: number;
  strokeWidth: number;
  circleColor?: string;
  progressColor?: string;
  progressGradient?: { startColor: string; endColor: string };
}

export function CircularProgress({
  percentage,
  radius,
  strokeWidth,
  circleColor = Color.WHITE_10,
  progressColor = Color.WHITE_95_SOLID,
  progressGradient,
}: Props) {
  const gradientId = useId();
  const stroke = Math.min(strokeWidth, radius);
  const center = radius + stroke;
  const length = 2 * Math.PI * radius;
  const animatedProps = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - Math.min(100, Math.max(0, percentage.get())) / 100),
  }));
  const ring = { cx: center, cy: center, r: radius, strokeWidth: stroke, fill: 'none' };

  return (
    <Svg width={center * 2} height={center * 2}>
      {progressGradient && (
        <Defs>
          {/* The ring is rotated by a quarter turn, and its colours with it: a gradient that runs down
              here runs to the right there. */}
          <LinearGradient id={gradientId} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={progressGradient.startColor} />
            <Stop offset="1" stopColor={progressGradient.endColor} />
          </LinearGradient>
        </Defs>
      )}
      <Circle {...ring} stroke={circleColor} />
      <AnimatedCircle
        {...ring}
        animatedProps={animatedProps}
        stroke={progressGradient ? `url(#${gradientId})` : progressColor}
        strokeDasharray={length}
        strokeLinecap="round"
        transform={`rotate(-90 ${center} ${center})`}
      />
    </Svg>
  );
}
