import { atom } from 'jotai';

/** How high the open screen's own button stands above the tab bar, or above what floats there; 0 without one. */
export const FloatingButtonHeightAtom = atom(0);
