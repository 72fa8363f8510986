import type { Splash } from './types';

/** The page is black until the app draws, so there is nothing to keep or hide. */
export const splash: Splash = { keep: () => {}, hide: () => {} };
