/** Browsers know `aria-live` itself. */
export const toLiveRegion = (_live: unknown): object => ({});
