import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';

import { ActivityTabCountsDocument, FriendshipStatus } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { operationKey } from '#/core/query/queryKeys';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useAppReopened } from '#/hooks/app-state/useAppState';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { LastActivityTabCountsRefetchedTimestampAtom } from '#/states/Navigation/activityAtoms';

const DAY_MS = 24 * 60 * 60 * 1000;

async function fetchCounts(profileId: number) {
  const dateFrom = AppAtomStore.get(LastActivityTabCountsRefetchedTimestampAtom);
  // Nothing comes later than now, and the phone's clock may be behind.
  const dateTo = new Date(Date.now() + DAY_MS).toISOString();
  const variables = { profileId, dateFrom, dateTo, status: FriendshipStatus.PENDING };
  const { profile } = await obluneFetch(ActivityTabCountsDocument, variables)();
  return { ...profile, dateFrom };
}

/** The friend requests and profile visitors that came after the person last left the activity tab. */
export function useActivityTabCounts() {
  const profileId = useActiveProfileId() ?? 0;
  const lastVisit = useAtomValue(LastActivityTabCountsRefetchedTimestampAtom);
  const { data, refetch } = useQuery({
    queryKey: operationKey('ActivityTabCounts', { profileId }),
    queryFn: () => fetchCounts(profileId),
    enabled: profileId !== 0,
    staleTime: 60_000,
  });
  useAppReopened(() => void refetch({ cancelRefetch: false }));

  // What was counted before the last visit has been seen in it.
  const isNews = data?.dateFrom === lastVisit;
  return {
    friendsCount: (isNews && data.friendsCount) || 0,
    viewersCount: (isNews && data.viewersCount) || 0,
  };
}
