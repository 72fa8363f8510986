import { useGetCollectorProfileStatisticsQuery } from '#/api/oblune/graphql/generated';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useActiveProfileId } from '#/hooks/user/useUser';

/** How many of the active profile's collected tracks hang on its wall, and how many don't; undefined until known. */
export function useCollectedStatistics() {
  const profileId = useActiveProfileId();
  const { data } = useGetCollectorProfileStatisticsQuery(
    { profileId: profileId ?? 0 },
    { queryKey: [InvalidateQueryKeys.PrivateCollectedStatistics, { profileId }], enabled: !!profileId },
  );
  const statistics = data?.collectorProfile.statistics;
  return {
    notPlaced: statistics?.unplacedCollectablesInGrid,
    placed: statistics?.placedCollectablesInGrid,
  };
}
