import { useChallengeQuery } from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformDailyRewardsChallenge } from '#/transformers/credits/challenge';

export function useDailyRewardsChallengeData() {
  const profileId = useActiveProfileId();
  return useChallengeQuery(
    { profileId: profileId ?? 0, challengeCampaignId: 'DailyRewards' },
    {
      enabled: profileId !== undefined,
      gcTime: 0,
      select: ({ getChallenge }) => (getChallenge ? transformDailyRewardsChallenge(getChallenge) : null),
    },
  );
}
