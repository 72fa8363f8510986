import { useSharedValue, withDecay, withTiming, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { PageHand } from '#/platform/pager';

export const REFRESH_TRIGGER_THRESHOLD = 130;

/** The farther a page is pulled, the harder it pulls back; it never comes this far. */
const FARTHEST = 300;
const WHEEL_MS = 100;
/** A finger that has rested this long doesn't fling, whatever speed the gesture still reports. */
const REST_MS = 50;

export const NOBODY = -1;

interface Options {
  /** Negative while the page is pulled down past its top. */
  scrollY: SharedValue<number>;
  /**
   * Where the visible page has to scroll, or `NOBODY`. It keeps its last value: cleared at once, that one
   * would be missed.
   */
  steer: SharedValue<number>;
  onRefresh(): void;
}

/** Neither Android nor browsers scroll past the top, so the pull is simulated. */
export function usePageHand({ scrollY, steer, onRefresh }: Options): PageHand {
  const from = useSharedValue(0);
  /** Where a wheel wants the page, until something else moves it. */
  const target = useSharedValue(NOBODY);
  const movedAt = useSharedValue(0);

  const stop = () => {
    'worklet';
    steer.set(NOBODY);
  };
  return {
    stop,
    isAtTop() {
      'worklet';
      return scrollY.get() <= 0;
    },
    grab() {
      'worklet';
      const y = scrollY.get();
      target.set(NOBODY);
      from.set(y < 0 ? FARTHEST * Math.log(1 + y / FARTHEST) : y);
    },
    move(distance) {
      'worklet';
      const to = from.get() - distance;
      movedAt.set(Date.now());
      steer.set(Math.max(to, 0));
      if (to < 0) scrollY.set(-FARTHEST * (1 - Math.exp(to / FARTHEST)));
      else if (scrollY.get() < 0) scrollY.set(0);
    },
    release(velocity) {
      'worklet';
      if (scrollY.get() < 0) {
        if (scrollY.get() <= -REFRESH_TRIGGER_THRESHOLD) scheduleOnRN(onRefresh);
        scrollY.set(withTiming(0));
        stop();
      } else if (Date.now() - movedAt.get() > REST_MS) {
        stop();
      } else {
        steer.set(withDecay({ velocity: -velocity, clamp: [0, Number.MAX_SAFE_INTEGER] }));
      }
    },
    turn(distance) {
      'worklet';
      const isTurning = steer.get() !== NOBODY && target.get() !== NOBODY;
      const start = isTurning ? target.get() : scrollY.get();
      target.set(Math.max(start + distance, 0));
      if (steer.get() === NOBODY) steer.set(Math.max(scrollY.get(), 0));
      steer.set(withTiming(target.get(), { duration: WHEEL_MS }));
    },
  };
}
