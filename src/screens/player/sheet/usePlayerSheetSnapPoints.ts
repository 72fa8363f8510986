import { useMemo } from 'react';

import { useIsSmallDevice } from '#/hooks/layout/deviceSize';
import { useHeaderHeight } from '#/hooks/layout/useHeaderHeight';
import { useFrame } from '#/platform/frame';

/** On a small screen just enough for the artist above the collect button. */
const RESTING_HEIGHT = { small: 118, other: 220 };
/** How far the raised sheet reaches over the header's lower edge. */
export const SHEET_OVERLAP = 10;

/** The heights at which the sheet stops. A new array would make it move, so this one is cached. */
export function usePlayerSheetSnapPoints() {
  const minSnapPoint = useIsSmallDevice() ? RESTING_HEIGHT.small : RESTING_HEIGHT.other;
  const maxSnapPoint = useFrame().height - useHeaderHeight() + SHEET_OVERLAP;
  const snapPoints = useMemo(() => [minSnapPoint, maxSnapPoint], [minSnapPoint, maxSnapPoint]);
  return { snapPoints, minSnapPoint, maxSnapPoint };
}
