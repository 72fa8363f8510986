import { testBridge } from '#/platform/test-bridge';
import type { HapticPattern } from './types';

export type { HapticPattern };

const MOST_KEPT = 50;

let played: HapticPattern[] = [];

testBridge.expose('playedHaptics', () => played);

/** A browser can't be felt, so it only notes what a phone would have played. */
export function hapticFeedback(pattern: HapticPattern = 'selection') {
  played = [...played, pattern].slice(-MOST_KEPT);
}
