const LONGEST_MS = 64_000;

/** How long to wait before the next try: longer after each failure. */
export const growingPause = (triedBefore: number, firstMs = 1000, factor = 2) =>
  Math.min(firstMs * factor ** triedBefore, LONGEST_MS);
