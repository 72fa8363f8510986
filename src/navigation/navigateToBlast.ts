import { openOverTabs } from './openOverTabs';
import type { RootStackParamList } from './routes';
import { whenVerified } from './whenVerified';

export const navigateToBlast = (params: RootStackParamList['Blast'], action?: 'navigate' | 'replace') =>
  whenVerified(() => openOverTabs('Blast', params, action));

/** For a Blast that was won. Sending it claims its day, so it mustn't be refused after that. */
export const navigateToBlastReward = (params: RootStackParamList['BlastReward']) =>
  whenVerified(() => openOverTabs('BlastReward', params));
