import { cancelAnimation, Easing, ReduceMotion, withTiming, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** For countdowns: reduced motion doesn't shorten them. Returns what ends it early; then `onEnd` isn't called. */
export function runEvenly(value: SharedValue<number>, to: number, duration: number, onEnd: () => void) {
  value.set(
    withTiming(to, { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never }, (isFinished) => {
      if (isFinished) scheduleOnRN(onEnd);
    }),
  );
  return () => cancelAnimation(value);
}
