import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { hapticFeedback, type HapticPattern } from '#/platform/haptics';
import { Color } from '#/theme/Color';

export interface PressableHighlightProps extends Omit<
  PressableProps,
  'style' | 'children' | 'accessibilityState'
> {
  children?: ReactNode;
  highlightColor?: string;
  haptic?: HapticPattern;
  style?: StyleProp<ViewStyle>;
}

/** A pressable whose ground takes a tint while it is pressed. */
export const PressableHighlight = ({
  highlightColor = Color.WHITE_5,
  haptic,
  style,
  onPress,
  ...props
}: PressableHighlightProps) => (
  <Pressable
    accessibilityRole="button"
    {...props}
    onPress={
      onPress &&
      ((event) => {
        if (haptic) hapticFeedback(haptic);
        onPress(event);
      })
    }
    style={({ pressed }) => [style, pressed && { backgroundColor: highlightColor }]}
  />
);
