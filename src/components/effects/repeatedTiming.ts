import { withRepeat, withSequence, withTiming, type SharedValue } from 'react-native-reanimated';

import { ArrayUtils } from '#/utils/ArrayUtils';

export const MIN_ELEVATION = 4;
export const MAX_ELEVATION = 12;

const TURNS = 3;

const stepsFrom = (height: number) => [0, 1, 2, 3, 4, 5].map((step) => height + step);
const LOW = stepsFrom(MIN_ELEVATION);
const HIGH = stepsFrom(MAX_ELEVATION);

const drawn = (steps: number[]) => ArrayUtils.shuffleArray(steps).slice(0, TURNS);

/** Lets a bar swing between low and high for ever, each bar in its own way. */
export function repeatedTiming(value: SharedValue<number>, toggled: boolean) {
  const second = drawn(toggled ? LOW : HIGH);
  const there = drawn(toggled ? HIGH : LOW).flatMap((height, turn) => [height, second[turn]!]);
  // A repeat can't reverse a sequence, so the way back is part of it.
  const back = there.slice(1, -1).reverse();
  value.set(withRepeat(withSequence(...[...there, ...back].map((height) => withTiming(height))), -1));
}
