import { useCallback } from 'react';
import {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const DISTANCE = 10;
const MOVE_MS = 120;
const MOVES = 6;

/** Shakes sideways, like a head that says no. */
export function useAnimatedShake() {
  const shift = useSharedValue(0);
  const shake = useCallback(() => {
    cancelAnimation(shift);
    shift.set(0);
    shift.set(withRepeat(withTiming(DISTANCE, { duration: MOVE_MS }), MOVES, true));
  }, [shift]);
  const rShakeStyle = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));
  return { shake, rShakeStyle };
}
