import { View } from 'react-native';
import Animated, { Keyframe, LayoutAnimationConfig } from 'react-native-reanimated';

import { OBText, type OBTextProps } from './OBText';

export interface CrossFadeTextProps extends Omit<OBTextProps, 'children'> {
  label?: string | null;
}

const MOVE_MS = 200;
const above = { opacity: 0, transform: [{ translateY: -8 }] };
const inPlace = { opacity: 1, transform: [{ translateY: 0 }] };

/** A new label drops into place while the old one leaves upwards. The first one is there at once. */
export function CrossFadeText({ label, align = 'center', ...props }: CrossFadeTextProps) {
  if (!label) return null;
  return (
    <LayoutAnimationConfig skipEntering>
      <View>
        <Animated.View
          key={label}
          entering={new Keyframe({ from: above, to: inPlace }).duration(MOVE_MS)}
          exiting={new Keyframe({ from: inPlace, to: above }).duration(MOVE_MS)}
        >
          <OBText align={align} {...props}>
            {label}
          </OBText>
        </Animated.View>
      </View>
    </LayoutAnimationConfig>
  );
}
