import { useEffect, useState } from 'react';
import {
  cancelAnimation,
  Easing,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { VuvivProduct } from '#/transformers/credits/accountProducts';

const isAhead = (moment: number | undefined) => moment !== undefined && moment > Date.now();

/** Whether a Vuviv runs, and the time it has left: in seconds, and in percent of the whole. */
export function useVuvivCountDown(product: VuvivProduct | undefined) {
  const endsAt = product?.endsAtDate?.getTime();
  const [current, setCurrent] = useState({ endsAt, isActive: isAhead(endsAt) });
  if (current.endsAt !== endsAt) setCurrent({ endsAt, isActive: isAhead(endsAt) });
  const secondsLeft = useSharedValue(0);
  const fullDuration = product?.fullDuration ?? 0;
  const percentage = useDerivedValue(() => (fullDuration > 0 ? (secondsLeft.get() / fullDuration) * 100 : 0));

  useEffect(() => {
    const duration = endsAt ? endsAt - Date.now() : 0;
    if (duration <= 0) return;
    secondsLeft.set(Math.trunc(duration / 1000));
    secondsLeft.set(
      withTiming(0, { duration, easing: Easing.linear }, (isFinished) => {
        if (isFinished) scheduleOnRN(setCurrent, { endsAt, isActive: false });
      }),
    );
    return () => cancelAnimation(secondsLeft);
  }, [endsAt, secondsLeft]);

  return { isVuvivActive: current.isActive, secondsLeft, percentage };
}
