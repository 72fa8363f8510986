import { useMemo } from 'react';

import { useHeaderHeight } from '#/hooks/layout/useHeaderHeight';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useFrame } from '#/platform/frame';
import { useIsLow } from '../useIsLow';

const RESTING_HEIGHT = 220;
/** What is read above the collect button, and the button itself. Where the height is low, that is just the artist. */
const SEEN_AT_REST = { low: 106, other: 186 };
/** How far the raised sheet reaches over the header's lower edge. */
export const SHEET_OVERLAP = 10;

/** The heights at which the sheet stops. A new array would make it move, so this one is cached. */
export function usePlayerSheetSnapPoints() {
  const { bottom } = useVerticalInsets();
  const minSnapPoint = useIsLow()
    ? SEEN_AT_REST.low + bottom
    : Math.max(RESTING_HEIGHT, SEEN_AT_REST.other + bottom);
  const maxSnapPoint = useFrame().height - useHeaderHeight() + SHEET_OVERLAP;
  const snapPoints = useMemo(() => [minSnapPoint, maxSnapPoint], [minSnapPoint, maxSnapPoint]);
  return { snapPoints, minSnapPoint, maxSnapPoint };
}
