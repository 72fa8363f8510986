import type { HapticPattern } from './types';

export type { HapticPattern };

/** Browsers don't vibrate. */
export const hapticFeedback = (_pattern: HapticPattern = 'selection') => {};
