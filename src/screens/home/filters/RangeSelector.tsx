import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { steppable } from '#/components/inputs/steppable';
import { hapticFeedback } from '#/platform/haptics';
import { Color } from '#/theme/Color';
import { clamp } from '#/utils/clamp';
import { getMinDistance, getOffsetFromValue, getValueFromPosition } from './rangeMath';

interface Props {
  min: number;
  max: number;
  defaultMinValue: number;
  defaultMaxValue: number;
  /** The smallest difference between the two values. */
  delta?: number;
  /** Name the thumbs for screen readers. */
  labels: readonly [min: string, max: string];
  /** Called for each new value, even in the middle of a drag. */
  onMinValueChanged(value: number): void;
  onMaxValueChanged(value: number): void;
}

const TRACK = 24;
const THUMB = 12;
const THUMB_INSET = 6;
/** The smallest distance between the two thumbs on screen. */
const CLOSEST = 50;
/** A thumb can be grabbed from far out on its own side, but never across the other thumb. */
const REACH = { out: 60, inwards: 7, upright: 16 };

/** Selects a range of whole numbers. The bar follows the finger off the script thread. */
export function RangeSelector({
  min,
  max,
  defaultMinValue,
  defaultMaxValue,
  delta = 0,
  labels,
  onMinValueChanged,
  onMaxValueChanged,
}: Props) {
  const [lineWidth, setLineWidth] = useState(0);
  const line = { min, max, lineWidth };
  const [minValue, lowest] = useTickingValue(clamp(defaultMinValue, min, max), onMinValueChanged);
  const [maxValue, highest] = useTickingValue(clamp(defaultMaxValue, min, max), onMaxValueChanged);
  const leftOffset = useSharedValue(0);
  const rightOffset = useSharedValue(0);
  const minDistance = getMinDistance(line, CLOSEST, delta);

  useEffect(() => {
    leftOffset.set(getOffsetFromValue({ min, max, lineWidth }, minValue.get()));
    rightOffset.set(getOffsetFromValue({ min, max, lineWidth }, maxValue.get()));
  }, [min, max, lineWidth, leftOffset, rightOffset, minValue, maxValue]);

  const moveLeft = (offset: number) => {
    'worklet';
    const limit = rightOffset.get() - minDistance;
    leftOffset.set(Math.max(0, Math.min(offset, limit)));
    // Where the thumbs meet, the values' own gap applies.
    minValue.set(
      offset >= limit
        ? Math.max(min, maxValue.get() - delta)
        : getValueFromPosition({ min, max, lineWidth }, leftOffset.get()),
    );
  };
  const moveRight = (offset: number) => {
    'worklet';
    const limit = leftOffset.get() + minDistance;
    rightOffset.set(Math.min(lineWidth, Math.max(offset, limit)));
    maxValue.set(
      offset <= limit
        ? Math.min(max, minValue.get() + delta)
        : getValueFromPosition({ min, max, lineWidth }, rightOffset.get()),
    );
  };

  const bar = useAnimatedStyle(() => ({
    left: Math.min(leftOffset.get(), Math.max(0, lineWidth - CLOSEST)),
    width: Math.max(rightOffset.get() - leftOffset.get(), CLOSEST),
  }));

  return (
    <View style={styles.track} onLayout={({ nativeEvent }) => setLineWidth(nativeEvent.layout.width)}>
      <Animated.View style={[styles.bar, bar]}>
        <Thumb
          side="left"
          label={labels[0]}
          range={[min, lowest, highest - delta]}
          offset={leftOffset}
          onMove={moveLeft}
          onStep={(step) => {
            minValue.set(clamp(minValue.get() + step, min, maxValue.get() - delta));
            leftOffset.set(getOffsetFromValue(line, minValue.get()));
          }}
        />
        <Thumb
          side="right"
          label={labels[1]}
          range={[lowest + delta, highest, max]}
          offset={rightOffset}
          onMove={moveRight}
          onStep={(step) => {
            maxValue.set(clamp(maxValue.get() + step, minValue.get() + delta, max));
            rightOffset.set(getOffsetFromValue(line, maxValue.get()));
          }}
        />
      </Animated.View>
    </View>
  );
}

/** A number that moves off the script thread, and the same for rendering. Each change can be felt. */
function useTickingValue(initial: number, onChange: (value: number) => void) {
  const value = useSharedValue(initial);
  const [rendered, setRendered] = useState(initial);
  const tell = (next: number) => {
    hapticFeedback('clockTick');
    setRendered(next);
    onChange(next);
  };
  useAnimatedReaction(
    () => value.get(),
    (next, earlier) => {
      if (earlier !== null && next !== earlier) scheduleOnRN(tell, next);
    },
  );
  return [value, rendered] as const;
}

interface ThumbProps {
  side: 'left' | 'right';
  label: string;
  /** For screen readers: where the thumb stands, between how far it can go. */
  range: readonly [min: number, now: number, max: number];
  offset: SharedValue<number>;
  /** Runs on the gesture's thread. */
  onMove(offset: number): void;
  onStep(step: 1 | -1): void;
}

function Thumb({ label, range: [min, now, max], offset, onMove, onStep, side }: ThumbProps) {
  const start = useSharedValue(0);
  const drag = Gesture.Pan()
    .minDistance(0)
    .onBegin(() => {
      start.set(offset.get());
      scheduleOnRN(hapticFeedback, 'impactMedium');
    })
    .onUpdate(({ translationX }) => onMove(start.get() + translationX));
  return (
    <GestureDetector gesture={drag}>
      <View
        {...steppable(onStep)}
        aria-label={label}
        aria-valuemin={min}
        aria-valuenow={now}
        aria-valuemax={max}
        style={[styles.grip, styles[side]]}
      >
        <View style={styles.thumb} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  track: { height: TRACK, borderRadius: TRACK / 2, backgroundColor: Color.WHITE_10 },
  bar: {
    position: 'absolute',
    height: TRACK,
    borderRadius: TRACK / 2,
    backgroundColor: Color.BLUE,
  },
  grip: {
    position: 'absolute',
    top: -REACH.upright,
    bottom: -REACH.upright,
    width: REACH.out + THUMB + REACH.inwards,
    justifyContent: 'center',
    paddingHorizontal: REACH.inwards,
  },
  left: { left: THUMB_INSET - REACH.out, alignItems: 'flex-end' },
  right: { right: THUMB_INSET - REACH.out, alignItems: 'flex-start' },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2, backgroundColor: Color.WHITE_95_SOLID },
});
