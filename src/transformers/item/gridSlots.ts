import { ArrayUtils } from '#/utils/ArrayUtils';
import type { Grid } from './types';

/** Cells side by side. */
export const GridRowsQuantity = 5;
/** Cells one above the other. */
export const GridColumnsQuantity = 3;
export const GridItemsSize = GridRowsQuantity * GridColumnsQuantity;

/** The wall cell by cell, line by line. Of two items at one place the first hangs there. */
export const fillListForGridSpaces = <Item extends { position: number }>(items: readonly (Item | null)[]) =>
  ArrayUtils.fillToSize(GridItemsSize, (cell) => items.find((item) => item?.position === cell));

/** Null when the wall is full, or isn't known. */
export function getFirstAvailableGridPosition(grid: Grid | null | undefined) {
  const position = grid ? fillListForGridSpaces(grid.vinyls).indexOf(null) : -1;
  return position === -1 ? null : position;
}
