import { ScreenWidth } from '#/hooks/layout/deviceSize';
import { GridColumnsQuantity, GridRowsQuantity } from '#/transformers/item/gridSlots';

export const GridCanvasItemsPxGap = 2;

const SIDE_MARGIN = 40;
const gaps = (GridRowsQuantity - 1) * GridCanvasItemsPxGap;

export const GridCanvasItemSizePx = (ScreenWidth - 2 * SIDE_MARGIN - gaps) / GridRowsQuantity;
export const GridCanvasWidthPx = GridRowsQuantity * GridCanvasItemSizePx;
export const GridCanvasHeightPx = GridColumnsQuantity * GridCanvasItemSizePx;
