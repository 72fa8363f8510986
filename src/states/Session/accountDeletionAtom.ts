import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** When the account was to be deleted, as long as nobody knows whether it was. */
export const AccountDeletionAskedAtom = atomWithStorage<number | null>('AccountDeletionAsked', null);
