import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';

/** A view and a pressable whose styles change softly where `transition` names them. */
export const TransitionView = Animated.View;
export const TransitionPressable = Animated.createAnimatedComponent(Pressable);

export const transition = (
  properties: ('opacity' | 'backgroundColor' | 'width' | 'maxWidth' | 'height' | 'top' | 'transform')[],
  milliseconds: number,
) => ({
  transitionProperty: properties,
  transitionDuration: milliseconds,
});
