import { useEffect, useState } from 'react';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';

import { runEvenly } from '#/hooks/animation/runEvenly';
import { useIsInFront } from '#/hooks/app-state/useAppState';
import type { VuvivProduct } from '#/transformers/credits/accountProducts';

const isAhead = (moment: number | undefined) => moment !== undefined && moment > Date.now();

/** Whether a Vuviv runs, and the time it has left: in seconds, and in percent of the whole. */
export function useVuvivCountDown(product: VuvivProduct | undefined) {
  const endsAt = product?.endsAtDate?.getTime();
  const [current, setCurrent] = useState({ endsAt, isActive: isAhead(endsAt) });
  if (current.endsAt !== endsAt) setCurrent({ endsAt, isActive: isAhead(endsAt) });
  const { isActive } = current;
  const isInFront = useIsInFront();
  const secondsLeft = useSharedValue(0);
  const fullDuration = product?.fullDuration ?? 0;
  const percentage = useDerivedValue(() => (fullDuration > 0 ? (secondsLeft.get() / fullDuration) * 100 : 0));

  useEffect(() => {
    // Animations have a clock that stands still while the phone sleeps.
    if (!endsAt || !isActive || !isInFront) return;
    const duration = Math.max(0, endsAt - Date.now());
    secondsLeft.set(Math.trunc(duration / 1000));
    return runEvenly(secondsLeft, 0, duration, () => setCurrent({ endsAt, isActive: false }));
  }, [endsAt, isActive, isInFront, secondsLeft]);

  return { isVuvivActive: isActive, secondsLeft, percentage };
}
