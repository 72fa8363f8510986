import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { IsVerifiedProfileAtom } from '#/states/Verification/verificationAtoms';
import { navigateToVerification } from './navigateToVerification';

/** Writing to others takes a verified user; for anybody else it goes on by itself once they are verified. */
export function whenVerified(act: () => void) {
  if (AppAtomStore.get(IsVerifiedProfileAtom)) act();
  else navigateToVerification({ params: { onSuccess: act } });
}
