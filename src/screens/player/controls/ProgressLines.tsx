import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

import { Color } from '#/theme/Color';
import { ProgressBarWidth } from './useProgressBarGesture';

const PROGRESS_BAR_HEIGHT = 8;
const LINES_COUNT = Math.floor(ProgressBarWidth / 2);
/** Lines of one point, one point apart. */
const LINES = Array.from(
  { length: LINES_COUNT },
  (_, index) => `M${2 * index} 0h1v${PROGRESS_BAR_HEIGHT}h-1z`,
).join('');

interface Props {
  percentage: SharedValue<number>;
  progressBarWidth: number;
}

/** The part that has played, under a pattern of lines. */
export function ProgressLines({ percentage, progressBarWidth }: Props) {
  const filled = useAnimatedStyle(() => ({
    transform: [{ translateX: (percentage.get() / 100 - 1) * progressBarWidth }],
  }));
  return (
    <View style={styles.lines}>
      <Animated.View style={[styles.fill, filled]} />
      <Svg width={progressBarWidth} height={PROGRESS_BAR_HEIGHT} style={StyleSheet.absoluteFill}>
        <Path d={LINES} fill={Color.WHITE_20} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { height: PROGRESS_BAR_HEIGHT, overflow: 'hidden' },
  fill: { height: PROGRESS_BAR_HEIGHT, backgroundColor: Color.WHITE_95_SOLID },
});
