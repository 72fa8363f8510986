import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { Color } from '#/theme/Color';

export interface PressableHighlightProps extends Omit<
  PressableProps,
  'style' | 'children' | 'accessibilityState'
> {
  children?: ReactNode;
  highlightColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A pressable whose ground takes a tint while it is pressed. */
export const PressableHighlight = ({
  highlightColor = Color.WHITE_5,
  style,
  ...props
}: PressableHighlightProps) => (
  <Pressable
    accessibilityRole="button"
    {...props}
    style={({ pressed }) => [style, pressed && { backgroundColor: highlightColor }]}
  />
);
