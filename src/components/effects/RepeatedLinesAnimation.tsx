import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useReducedMotion } from '#/platform/reduced-motion';
import { Color } from '#/theme/Color';

interface Props {
  isAnimated?: boolean;
  isActive?: boolean;
  colors?: { active: string; inactive: string };
}

/** Each bar in its own time, so that they never beat together. */
const BARS = [
  { durationMs: 430, restHeight: 8 },
  { durationMs: 600, restHeight: 14 },
  { durationMs: 510, restHeight: 10 },
];

/** The mark of the track that plays. */
export function RepeatedLinesAnimation({
  isAnimated = true,
  isActive = true,
  colors = { active: Color.WHITE_95_SOLID, inactive: Color.WHITE_50 },
}: Props) {
  const isStill = useReducedMotion() || !isAnimated;
  const backgroundColor = isActive ? colors.active : colors.inactive;
  return (
    <View aria-hidden style={styles.row}>
      {BARS.map(({ durationMs, restHeight }) => (
        <Animated.View
          key={durationMs}
          style={[
            styles.bar,
            { backgroundColor, height: restHeight },
            !isStill && {
              animationName: { from: { height: 3 }, to: { height: 18 } },
              animationDuration: durationMs,
              animationDirection: 'alternate',
              animationIterationCount: 'infinite',
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 18, flexDirection: 'row', alignItems: 'center', gap: 3 },
  bar: { width: 3, borderRadius: 2 },
});
