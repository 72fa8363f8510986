import { atom } from 'jotai';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { resetUserScopeAtoms } from '#/core/storage/atomWithStorage';
import { lockUserStorage } from '#/core/storage/stores';

/** Read once, when somebody first asks. */
const StoredTokenAtom = atom(() => ObluneClient.getTokens()?.accessToken ?? null);

const WrittenTokenAtom = atom<string | null | undefined>(undefined);

/** The session's access token, null while nobody is signed in. Only a sign-in and a sign-out write it. */
export const AccessTokenAtom = atom(
  (get) => {
    const written = get(WrittenTokenAtom);
    return written === undefined ? get(StoredTokenAtom) : written;
  },
  (_get, set, accessToken: string | null) => {
    set(WrittenTokenAtom, accessToken);
    lockUserStorage(false);
    // Also removes what late answers have stored during the sign-out.
    if (accessToken === null) resetUserScopeAtoms();
  },
);
