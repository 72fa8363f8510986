import type { ViewStyle } from 'react-native';

/** Browsers do it by themselves. */
export { View as TransitionView, Pressable as TransitionPressable } from 'react-native';

export const transition = (properties: string[], milliseconds: number) =>
  ({ transitionProperty: properties.join(', '), transitionDuration: `${milliseconds}ms` }) as ViewStyle;
