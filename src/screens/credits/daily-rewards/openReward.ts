import { navigateToBlastReward } from '#/navigation/navigateToBlast';
import { openOverTabs } from '#/navigation/openOverTabs';
import type { ChallengeReward } from '#/transformers/credits/challenge';

/** A Blast or a Vuviv that was won is used on a sheet of its own. */
export function openReward(reward: ChallengeReward | null) {
  if (!reward) return;
  const { type, rewardId } = reward;
  if (type === 'BLAST') navigateToBlastReward({ rewardId });
  if (type === 'VUVIV' && rewardId !== null) openOverTabs('VuvivReward', { rewardId });
}
