import { StyleSheet, type TextStyle } from 'react-native';

import { useReducedMotion } from '#/platform/reduced-motion';
import { Color } from '#/theme/Color';
import { OBText, type OBTextProps } from './OBText';

/** Letters over which a shade sweeps: the browser paints them with a moving gradient. */
export function ShimmerText({ color = Color.WHITE_95_SOLID, style, ...props }: OBTextProps) {
  const isStill = useReducedMotion();
  const paint = {
    backgroundImage: `linear-gradient(90deg, ${color} 40%, ${Color.WHITE_40} 50%, ${color} 60%)`,
  };
  return (
    <OBText {...props} color={color} style={[style, !isStill && [styles.shimmer, paint as TextStyle]]} />
  );
}

const styles = StyleSheet.create({
  shimmer: {
    color: Color.TRANSPARENT,
    backgroundClip: 'text',
    backgroundSize: '250% 100%',
    animationKeyframes: { from: { backgroundPosition: '100% 0' }, to: { backgroundPosition: '0% 0' } },
    animationDuration: '1667ms',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as TextStyle,
});
