/** A browser has no keyboard on the screen that could be closed. */
export function useKeyboardPutAway(_onPutAway: () => void) {}
