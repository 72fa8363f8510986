const isAsked = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches ?? false;

/** As on Android, the setting counts as it was at the start. */
export const useReducedMotion = () => isAsked;
