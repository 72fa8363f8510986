import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { OBText } from '#/components/text/OBText';

/** When in each second a dot appears; at the end all disappear. */
const APPEAR_AT = [20, 60, 90];

const blink = (percent: number): CSSAnimationProperties => ({
  animationName: {
    '0%': { opacity: 0 },
    [`${percent}%`]: { opacity: 0 },
    [`${percent + 1}%`]: { opacity: 1 },
    '100%': { opacity: 1 },
  },
  animationDuration: 1000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
});

export const Animated3Dots = ({ color }: { color: string }) => (
  <View aria-hidden style={styles.dots}>
    {APPEAR_AT.map((percent) => (
      <Animated.View key={percent} style={blink(percent)}>
        <OBText variant="16BoldParagraph" color={color}>
          .
        </OBText>
      </Animated.View>
    ))}
  </View>
);

const styles = StyleSheet.create({ dots: { flexDirection: 'row' } });
