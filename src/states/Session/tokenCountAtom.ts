import { atom } from 'jotai';

/** Rises with each new access token, and when there is none any more. Query keys name it in place of the token. */
export const TokenCountAtom = atom(0);
