import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

import { ReText } from '#/components/text/ReText';
import type { PlayableItem } from '#/states/Player/playlistItems';
import { Color } from '#/theme/Color';
import { clamp } from '#/utils/clamp';
import { convertSecondsToMMSS } from './convertSecondsToMMSS';
import { ProgressBarWidth, useProgressBarGesture } from './useProgressBarGesture';

const HEIGHT = 8;
/** Lines of one point, one point apart. */
const LINES = Array.from(
  { length: Math.floor(ProgressBarWidth / 2) },
  (_, index) => `M${2 * index} 0h1v${HEIGHT}h-1z`,
).join('');

const STEPS: Record<string, number> = { increment: 10, ArrowRight: 10, decrement: -10, ArrowLeft: -10 };
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

export function ProgressBar({ item }: { item: PlayableItem }) {
  const { gesture, progress, position, seekBy } = useProgressBarGesture({ item });
  const { duration } = item;
  const filled = useAnimatedStyle(() => ({
    transform: [{ translateX: (progress.get() - 1) * ProgressBarWidth }],
  }));
  const elapsed = useDerivedValue(() => convertSecondsToMMSS(Math.round(position.get())));
  const remaining = useDerivedValue(() =>
    convertSecondsToMMSS(Math.round(Math.min(0, position.get() - duration))),
  );
  // Screen readers announce the position on request, not every second.
  const [heard, setHeard] = useState(0);
  const step = (name: string) => {
    const seconds = STEPS[name];
    if (!seconds) return false;
    seekBy(seconds);
    setHeard(clamp(position.get() + seconds, 0, duration));
    return true;
  };
  const keys = {
    onKeyDown(event: KeyboardEvent) {
      if (step(event.key)) event.preventDefault();
    },
  };
  return (
    <View style={styles.bar}>
      <GestureDetector gesture={gesture}>
        <View
          accessible
          focusable
          role="slider"
          aria-label="Position"
          aria-valuemin={0}
          aria-valuemax={Math.round(duration)}
          aria-valuenow={Math.round(heard)}
          aria-valuetext={convertSecondsToMMSS(Math.round(heard))}
          accessibilityActions={ACTIONS}
          onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName)}
          onFocus={() => setHeard(position.get())}
          {...keys}
          style={styles.touchArea}
        >
          <View style={styles.lines}>
            <Animated.View style={[styles.fill, filled]} />
            <Svg width={ProgressBarWidth} height={HEIGHT} style={StyleSheet.absoluteFill}>
              <Path d={LINES} fill={Color.WHITE_20} />
            </Svg>
          </View>
        </View>
      </GestureDetector>
      <View pointerEvents="none" style={styles.times}>
        <ReText text={elapsed} accessibilityLabel="Elapsed" variant="10MonoButton" style={styles.time} />
        <ReText
          text={remaining}
          accessibilityLabel="Remaining"
          variant="10MonoButton"
          style={[styles.time, styles.right]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: ProgressBarWidth },
  touchArea: { height: 26 },
  lines: { height: HEIGHT, overflow: 'hidden' },
  fill: { height: HEIGHT, backgroundColor: Color.WHITE_95_SOLID },
  times: {
    position: 'absolute',
    top: 13,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  time: { width: 50 },
  right: { textAlign: 'right' },
});
