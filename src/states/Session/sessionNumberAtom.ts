import { atom } from 'jotai';

/** Counts the sessions and token changes of this run. Query keys name it in place of the token. */
export const SessionNumberAtom = atom(0);
