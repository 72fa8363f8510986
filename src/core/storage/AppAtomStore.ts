import { createStore } from 'jotai';

/** The one atom store: screens reach it through the provider tree, everything else directly. */
export const AppAtomStore = createStore();
