import { GridCanvasItemSizePx, GridCanvasItemsPxGap } from '#/components/collectables/wallSize';
import { GridColumnsQuantity, GridRowsQuantity } from '#/transformers/item/gridSlots';
import { clamp } from '#/utils/clamp';

/** The slot on which each cell stands. */
export type Slots = readonly number[];

export interface Point {
  x: number;
  y: number;
}

export const EditGridItemWidth = GridCanvasItemSizePx + GridCanvasItemsPxGap / GridColumnsQuantity;
export const EditGridItemHeight = GridCanvasItemSizePx + GridCanvasItemsPxGap / GridRowsQuantity;

const STEP_X = EditGridItemWidth + GridCanvasItemsPxGap;
const STEP_Y = EditGridItemHeight + GridCanvasItemsPxGap;

/** What is seen of the grid, which is a little more than its canvas. */
export const EditGridWidth = (GridRowsQuantity - 1) * STEP_X + GridCanvasItemSizePx;
export const EditGridHeight = (GridColumnsQuantity - 1) * STEP_Y + GridCanvasItemSizePx;

/** Where the top left corner of a slot lies. */
export function getPosition(slot: number): Point {
  'worklet';
  return { x: (slot % GridRowsQuantity) * STEP_X, y: Math.floor(slot / GridRowsQuantity) * STEP_Y };
}

/** A cell that is put right on top of another takes its place, even if the finger isn't quite exact. */
const NEARLY = 8;

/**
 * The slot that a cell from `slot` takes while its top left corner is held at a point. It passes a neighbour when
 * its left edge passes the neighbour's, and joins the line that its top edge is nearest to.
 */
export function findSlot(slot: number, { x, y }: Point): number {
  'worklet';
  const line = clamp(Math.ceil(y / EditGridItemHeight - 0.5), 0, GridColumnsQuantity - 1);
  const first = line * GridRowsQuantity;
  // From a line above it comes as from the left, from one below as from the right.
  const column = slot - first;
  const rightwards = Math.ceil((x + NEARLY) / STEP_X) - 1;
  const leftwards = Math.ceil((x - NEARLY) / STEP_X);
  const next = rightwards > column ? rightwards : Math.min(column, leftwards);
  return first + clamp(next, 0, GridRowsQuantity - 1);
}

/** Puts a cell on a slot; those between its old and its new one move up by one. */
export function sortPositions(slots: Slots, cell: number, to: number): Slots {
  'worklet';
  const from = slots[cell]!;
  return slots.map((slot, index) => {
    if (index === cell) return to;
    if (slot > from && slot <= to) return slot - 1;
    return slot < from && slot >= to ? slot + 1 : slot;
  });
}
