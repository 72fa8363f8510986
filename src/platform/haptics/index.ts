import {
  AndroidHaptics,
  impactAsync,
  ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
  performAndroidHapticsAsync,
  selectionAsync,
} from 'expo-haptics';

import type { HapticPattern } from './types';

export type { HapticPattern };

const PATTERNS: Record<HapticPattern, () => Promise<void>> = {
  selection: selectionAsync,
  soft: () => impactAsync(ImpactFeedbackStyle.Soft),
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  impactHeavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationWarning: () => notificationAsync(NotificationFeedbackType.Warning),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
  clockTick: () => performAndroidHapticsAsync(AndroidHaptics.Clock_Tick),
  contextClick: () => performAndroidHapticsAsync(AndroidHaptics.Context_Click),
  keyboardRelease: () => performAndroidHapticsAsync(AndroidHaptics.Keyboard_Release),
  longPress: () => performAndroidHapticsAsync(AndroidHaptics.Long_Press),
};

/** A phone without a motor stays still. */
export function hapticFeedback(pattern: HapticPattern = 'selection') {
  PATTERNS[pattern]().catch(() => {});
}
