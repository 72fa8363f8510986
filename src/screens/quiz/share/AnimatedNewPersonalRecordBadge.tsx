import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { ObluneImage } from '#/components/images/ObluneImage';
import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useReducedMotion } from '#/platform/reduced-motion';
import { Color } from '#/theme/Color';

export const SHARE_SCREEN_HORIZONTAL_PADDING = 16;

const HEIGHT = calculateScaledSize(115);
const WIDTH = HEIGHT * 1.96;

/** Lands on the card like a stamp. */
const STAMP: CSSAnimationProperties = {
  animationName: { from: { transform: [{ scale: 3 }] }, to: { transform: [{ scale: 1 }] } },
  animationDuration: 200,
  animationDelay: 200,
  animationTimingFunction: 'ease-in-out',
  animationFillMode: 'backwards',
};

export function AnimatedNewPersonalRecordBadge() {
  const { t } = useLocalization();
  const isStill = useReducedMotion();
  return (
    <View pointerEvents="none" style={styles.place}>
      <Animated.View style={[styles.stamp, !isStill && STAMP]}>
        <ObluneImage
          source={require('#/assets/images/new_personal_record.webp')}
          accessibilityLabel={t('labels.newRecord')}
          contentFit="contain"
          style={styles.badge}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Half beside the picture, clear of the texts above it and of the time below.
  place: { position: 'absolute', right: -28, bottom: -24 },
  // In a place without height, Android would leave it none either.
  stamp: { height: HEIGHT },
  badge: { width: WIDTH, height: HEIGHT, backgroundColor: Color.TRANSPARENT },
});
