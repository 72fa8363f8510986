import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  type SharedValue,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

import { steppable } from '#/components/inputs/steppable';
import { ReText } from '#/components/text/ReText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { PlayableItem } from '#/states/Player/playlistItems';
import { Color } from '#/theme/Color';
import { clamp } from '#/utils/clamp';
import { convertSecondsToMMSS } from './convertSecondsToMMSS';
import { ProgressBarWidth, useProgressBarGesture } from './useProgressBarGesture';

const STEP_SECONDS = 10;

export function ProgressBar({ item }: { item: PlayableItem }) {
  const { t } = useLocalization();
  const {
    gesture,
    progressBarWidth,
    progressPercentage,
    optimisticPlayerPosition: position,
    seekBy,
  } = useProgressBarGesture({ item });
  const { duration } = item;
  const elapsed = useDerivedValue(() => convertSecondsToMMSS(Math.round(position.get())));
  const remaining = useDerivedValue(() =>
    convertSecondsToMMSS(Math.round(Math.min(0, position.get() - duration))),
  );
  // Screen readers announce the position on request, not every second.
  const [heard, setHeard] = useState(0);
  // TalkBack doesn't ask, and reads what it was told last.
  useAnimatedReaction(
    () => Math.floor(position.get() / STEP_SECONDS),
    (now, before) => now !== before && scheduleOnRN(setHeard, position.get()),
  );
  const move = (step: number) => {
    const seconds = step * STEP_SECONDS;
    seekBy(seconds);
    setHeard(clamp(position.get() + seconds, 0, duration));
  };
  return (
    <View style={styles.bar}>
      <GestureDetector gesture={gesture}>
        <View
          {...steppable(move)}
          aria-label={t('labels.position')}
          aria-valuemin={0}
          aria-valuemax={Math.round(duration)}
          aria-valuenow={Math.round(heard)}
          aria-valuetext={convertSecondsToMMSS(Math.round(heard))}
          onFocus={() => setHeard(position.get())}
          style={styles.touchArea}
        >
          <ProgressLines percentage={progressPercentage} progressBarWidth={progressBarWidth} />
        </View>
      </GestureDetector>
      <View pointerEvents="none" style={styles.times}>
        <ReText
          text={elapsed}
          accessibilityLabel={t('labels.elapsed')}
          variant="10MonoButton"
          style={styles.time}
        />
        <ReText
          text={remaining}
          accessibilityLabel={t('labels.remaining')}
          variant="10MonoButton"
          style={[styles.time, styles.right]}
        />
      </View>
    </View>
  );
}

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
function ProgressLines({ percentage, progressBarWidth }: Props) {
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
  bar: { width: ProgressBarWidth },
  touchArea: { height: 26 },
  times: {
    position: 'absolute',
    top: 13,
    width: '100%',
    flexDirection: 'row',
  },
  // Large letters need more than that.
  time: { width: 50, flexGrow: 1 },
  right: { textAlign: 'right' },
  lines: { height: PROGRESS_BAR_HEIGHT, overflow: 'hidden' },
  fill: { height: PROGRESS_BAR_HEIGHT, backgroundColor: Color.WHITE_95_SOLID },
});
