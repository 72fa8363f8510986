import { withSpring, withTiming, type WithSpringConfig } from 'react-native-reanimated';

import { FLAGS } from '#/core/devFlags';

const isAnimated = FLAGS.TABS_ANIMATION;

/** How tabs and the mini player move. When animations are switched off, they jump to their target. */
export function withCustomTiming(value: number) {
  'worklet';
  return isAnimated ? withTiming(value, { duration: 150 }) : value;
}

export function withCustomSpring(value: number, options: WithSpringConfig = { mass: 0.1 }) {
  'worklet';
  return isAnimated ? withSpring(value, options) : value;
}
