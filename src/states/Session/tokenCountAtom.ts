import { atom } from 'jotai';

/** Rises with each new access token, and when its session ends. Query keys name it in place of the token. */
export const TokenCountAtom = atom(0);
