import { RewardType } from '#/api/oblune/graphql/generated';
import { openOverTabs } from '#/navigation/openOverTabs';
import type { ChallengeReward } from '#/transformers/credits/challenge';

const SCREENS: Partial<Record<RewardType, 'BlastReward' | 'VuvivReward'>> = {
  [RewardType.BLAST]: 'BlastReward',
  [RewardType.VUVIV]: 'VuvivReward',
};

/** A Blast or a Vuviv that was won is used on a sheet of its own. */
export function openReward(reward: ChallengeReward | null) {
  const screen = reward && SCREENS[reward.type];
  if (screen && reward.rewardId !== null) openOverTabs(screen, { rewardId: reward.rewardId });
}
