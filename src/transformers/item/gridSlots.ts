import { ArrayUtils } from '#/utils/ArrayUtils';

/** Cells side by side. */
export const GridRowsQuantity = 5;
/** Cells one above the other. */
export const GridColumnsQuantity = 3;
const GridItemsSize = GridRowsQuantity * GridColumnsQuantity;

/** The wall cell by cell, line by line. Of two items at one place the first hangs there. */
export const fillListForGridSpaces = <Item extends { position: number }>(items: readonly (Item | null)[]) =>
  ArrayUtils.fillToSize(GridItemsSize, (cell) => items.find((item) => item?.position === cell));
