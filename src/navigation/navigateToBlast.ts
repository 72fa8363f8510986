import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { IsVerifiedProfileAtom } from '#/states/Verification/verificationAtoms';
import { navigateToVerification } from './navigateToVerification';
import { openOverTabs } from './openOverTabs';
import type { RootStackParamList } from './routes';

/** Writing to many people takes a verified user; anybody else is verified first. */
export function navigateToBlast(params: RootStackParamList['Blast'], action?: 'navigate' | 'replace') {
  const open = () => openOverTabs('Blast', params, action);
  if (AppAtomStore.get(IsVerifiedProfileAtom)) open();
  else navigateToVerification({ params: { onSuccess: open } });
}
