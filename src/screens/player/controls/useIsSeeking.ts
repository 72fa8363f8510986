import { useEffect, useRef } from 'react';
import { useSharedValue } from 'react-native-reanimated';

/** The player needs a moment to report the new position. */
const HOLD_MS = 250;

/** Whether the bar shows the point that a finger has chosen, and not the player's. */
export function useIsSeeking() {
  const isSeeking = useSharedValue(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancelResetSeeking = () => clearTimeout(timer.current);
  const resetSeeking = () => {
    cancelResetSeeking();
    timer.current = setTimeout(() => isSeeking.set(false), HOLD_MS);
  };
  useEffect(() => () => clearTimeout(timer.current), []);
  return { isSeeking, resetSeeking, cancelResetSeeking };
}
