import { testBridge } from '#/platform/test-bridge';
import type { HapticPattern } from './types';

export type { HapticPattern };

const MOST_KEPT = 50;

let played: HapticPattern[] = [];

testBridge.expose('playedHaptics', () => played);

/** Browsers don't vibrate, so this only records what a phone would have played. */
export function hapticFeedback(pattern: HapticPattern = 'selection') {
  played = [...played, pattern].slice(-MOST_KEPT);
}
