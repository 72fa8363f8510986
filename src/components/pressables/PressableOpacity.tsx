import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  StyleSheet,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { hapticFeedback, type HapticPattern } from '#/platform/haptics';
import { transition, TransitionPressable } from '#/platform/transitions';
import { showErrorToast } from '#/services/toast/systemToasts';
import { TouchArea } from './TouchArea';

/** States are given as `aria-…`: browsers ignore `accessibilityState`. */
export interface PressableOpacityProps extends Omit<
  PressableProps,
  'style' | 'children' | 'accessibilityState'
> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Played before `onPress`. */
  haptic?: HapticPattern;
  hapticLongPress?: HapticPattern;
  /** What has to be done first; a press says so, and does nothing else. */
  missing?: string;
  /** Draws a disabled control at half opacity; otherwise it keeps its look. */
  disabledVisual?: boolean;
  /** For a button that stays chosen. */
  'aria-pressed'?: boolean;
}

const TOUCH_SLOP = 5;
const FADE = transition(['opacity'], 150);

/** The pressable used everywhere: it dims while pressed. */
export function PressableOpacity({
  children,
  hitSlop = TOUCH_SLOP,
  style,
  haptic,
  hapticLongPress,
  missing,
  disabledVisual,
  disabled,
  onPress,
  onLongPress,
  onPressIn,
  onPressOut,
  ...props
}: PressableOpacityProps) {
  const [isPressed, setIsPressed] = useState(false);
  const isInert = !onPress && !onLongPress;
  const { opacity: ownOpacity = 1 } = StyleSheet.flatten(style) ?? {};
  const opacity = disabled && disabledVisual ? 0.5 : ownOpacity;

  const withdrawReminder = useRef<() => void>(undefined);
  // Nobody is reminded of what they have just done.
  useEffect(() => () => withdrawReminder.current?.(), [missing]);

  const press = (event: GestureResponderEvent) => {
    if (missing) {
      hapticFeedback('notificationWarning');
      withdrawReminder.current = showErrorToast(missing);
      return;
    }
    if (haptic) hapticFeedback(haptic);
    onPress?.(event);
  };
  const longPress = (event: GestureResponderEvent) => {
    if (hapticLongPress) hapticFeedback(hapticLongPress);
    onLongPress?.(event);
  };

  return (
    <TransitionPressable
      accessibilityRole={isInert ? undefined : 'button'}
      // Android knows no pressed state.
      accessibilityState={{ selected: props['aria-pressed'] }}
      {...props}
      accessibilityHint={missing ?? props.accessibilityHint}
      hitSlop={hitSlop}
      disabled={disabled}
      onPress={onPress ? press : undefined}
      onLongPress={onLongPress ? longPress : undefined}
      onPressIn={(event) => {
        setIsPressed(true);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        setIsPressed(false);
        onPressOut?.(event);
      }}
      style={[FADE, style, { opacity: isPressed && !isInert ? 0.8 : opacity }]}
    >
      {!isInert && <TouchArea hitSlop={hitSlop} />}
      {children}
    </TransitionPressable>
  );
}
