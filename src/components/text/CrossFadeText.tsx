import { useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';

import { OBText, type OBTextProps } from './OBText';

interface Props extends Omit<OBTextProps, 'children'> {
  label?: string | null;
}

const MOVE_MS = 200;

/** A new label comes down into its place while the old one leaves upwards. The first stands there at once. */
export function CrossFadeText({ label, align = 'center', ...props }: Props) {
  const [first] = useState(label);
  if (!label) return null;
  return (
    <View>
      <Animated.View
        key={label}
        entering={label === first ? undefined : FadeInUp.duration(MOVE_MS)}
        exiting={FadeOutUp.duration(MOVE_MS)}
      >
        <OBText align={align} {...props}>
          {label}
        </OBText>
      </Animated.View>
    </View>
  );
}
