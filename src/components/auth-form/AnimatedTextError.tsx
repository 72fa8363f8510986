import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { APPEAR, LEAVE, MAKE_ROOM } from '#/theme/motion';

interface Props {
  error?: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function AnimatedTextError({ error, color = Color.ERROR_RED, style }: Props) {
  if (!error) return null;
  return (
    <Animated.View
      role="alert"
      aria-live="assertive"
      entering={APPEAR}
      exiting={LEAVE}
      layout={MAKE_ROOM}
      style={style}
    >
      <OBText variant="12BoldParagraph" color={color}>
        {error}
      </OBText>
    </Animated.View>
  );
}
