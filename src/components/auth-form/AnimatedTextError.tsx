import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props {
  error?: string;
  style?: StyleProp<ViewStyle>;
}

export function AnimatedTextError({ error, style }: Props) {
  if (!error) return null;
  return (
    <Animated.View
      role="alert"
      entering={FadeIn.duration(200)}
      exiting={FadeOut.duration(150)}
      layout={LinearTransition.duration(200)}
      style={style}
    >
      <OBText variant="12BoldParagraph" color={Color.RED} align="center">
        {error}
      </OBText>
    </Animated.View>
  );
}
