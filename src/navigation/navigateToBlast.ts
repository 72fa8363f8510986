import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { IsVerifiedProfileAtom } from '#/states/Verification/verificationAtoms';
import { navigateToVerification } from './navigateToVerification';
import { openOverTabs } from './openOverTabs';
import type { RootStackParamList } from './routes';

/** Writing to many people takes a verified user; anybody else is verified first. */
function openVerified(open: () => void) {
  if (AppAtomStore.get(IsVerifiedProfileAtom)) open();
  else navigateToVerification({ params: { onSuccess: open } });
}

export const navigateToBlast = (params: RootStackParamList['Blast'], action?: 'navigate' | 'replace') =>
  openVerified(() => openOverTabs('Blast', params, action));

/** For a Blast that was won. Sending it claims its day, so it mustn't be refused after that. */
export const navigateToBlastReward = (params: RootStackParamList['BlastReward']) =>
  openVerified(() => openOverTabs('BlastReward', params));
