import { lockUserStorage } from '#/core/storage/stores';

let isSigningOut = false;

/** From here until the session's token is replaced, a late answer about the user is not kept. */
export function beginSigningOut() {
  isSigningOut = true;
  lockUserStorage(true);
}

export function endSigningOut() {
  isSigningOut = false;
  lockUserStorage(false);
}

export const isUserLeaving = () => isSigningOut;
