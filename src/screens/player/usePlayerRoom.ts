import { SHEET_OVERLAP, usePlayerSheetSnapPoints } from './sheet/usePlayerSheetSnapPoints';
import { useIsLow } from './useIsLow';

/** The style of what stands between the header and the resting sheet. Where it is too high, the artwork gives way. */
export function usePlayerRoom() {
  const isLow = useIsLow();
  const { minSnapPoint } = usePlayerSheetSnapPoints();
  const edge = isLow ? SHEET_OVERLAP : 2 * SHEET_OVERLAP;
  return { flex: 1, gap: isLow ? 16 : 32, paddingTop: edge, paddingBottom: minSnapPoint + edge };
}
