import { clamp } from '#/utils/clamp';

export const MAX_RATING = 5;
export const STAR_WIDTH = 28;
export const STAR_GAP = 6;
/** From one star's left edge to the next one's. */
const STAR_UNIT = STAR_WIDTH + STAR_GAP;
export const STARS_WIDTH = MAX_RATING * STAR_UNIT - STAR_GAP;

/** Repeated taps on a star run from the whole of it over its half to none. `x` counts from the row's left edge. */
export function rateByTap(x: number, shown: number) {
  'worklet';
  const star = clamp(Math.ceil(x / STAR_UNIT), 1, MAX_RATING);
  if (shown === star) return star - 0.5;
  return shown === star - 0.5 ? star - 1 : star;
}

/** The nearest half star. */
export function rateByDrag(x: number) {
  'worklet';
  return Math.round((clamp(x, 0, STARS_WIDTH) / STARS_WIDTH) * MAX_RATING * 2) / 2;
}
