import { atom } from 'jotai';

/** The open screen's own button: how high it stands above the tab bar, or above what floats there. */
export const FloatingButtonAtom = atom<{ height: number } | null>(null);
