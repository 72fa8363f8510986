import LottieView from 'lottie-react-native';

import { useReducedMotion } from '#/platform/reduced-motion';
import type { VectorAnimationProps } from './VectorAnimation.types';

export type { VectorAnimationProps };

/** With reduced motion, only the first frame is shown. */
export function VectorAnimation({
  loop = true,
  resizeMode = 'contain',
  source,
  ...props
}: VectorAnimationProps) {
  const isStill = useReducedMotion();
  return (
    <LottieView
      {...props}
      source={source as never}
      loop={loop && !isStill}
      autoPlay={!isStill}
      resizeMode={resizeMode}
    />
  );
}
