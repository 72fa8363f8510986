import { useEffect, useState } from 'react';

import { DOUBLE_TAP_MS } from '#/platform/gestures/useIsPastDoubleTap';

const OUT_OF_REACH = { pointerEvents: 'none' } as const;

/**
 * The style of what holds `count` rows. Once one has left, the next moves up under the finger, where the second tap of a
 * double tap mustn't press it.
 */
export function useNoDoubleTap(count = 0) {
  const [known, setKnown] = useState(count);
  const [hasMoved, setHasMoved] = useState(false);
  if (count !== known) {
    setKnown(count);
    if (count === known - 1) setHasMoved(true);
  }
  useEffect(() => {
    if (!hasMoved) return;
    const timer = setTimeout(() => setHasMoved(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [hasMoved, known]);
  return hasMoved && OUT_OF_REACH;
}
