import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** Until when the end of the session means that the account is gone, since the answer to its deletion is missing. */
export const AccountGoneUntilAtom = atomWithStorage('AccountGoneUntil', 0);
