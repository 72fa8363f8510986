import { useInfiniteQuery } from '@tanstack/react-query';

import { GetBlockedProfilesDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useEndReached } from '#/hooks/lists/useEndReached';
import { useFirstPage } from '#/hooks/lists/useFirstPage';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { useBlockedState, type BlockedProfile } from './useBlockedState';

const TAKE = 20;

/** A list that changes while it is read may bring a row twice. */
const joinPages = (pages: BlockedProfile[][] = []) => [
  ...new Map(pages.flat().map((profile) => [profile.id, profile])).values(),
];

export function useBlockedAccountsScreen() {
  const profileId = useActiveProfileId() ?? 0;
  const { getIsBlocked, toggleBlockedState, isUnblockedHere } = useBlockedState(profileId);

  const queryKey = [InvalidateQueryKeys.GetBlockedProfiles, { profileId, take: TAKE }];
  useFirstPage(queryKey);
  const query = useInfiniteQuery({
    queryKey,
    queryFn: async ({ pageParam: skip }) => {
      const answer = await obluneFetch(GetBlockedProfilesDocument, { profileId, take: TAKE, skip })();
      return answer.blockedProfiles.data;
    },
    initialPageParam: 0,
    // People unblocked here have left the backend's list, and those after them have moved up.
    getNextPageParam: (lastPage, pages) =>
      lastPage.length < TAKE ? undefined : joinPages(pages).filter(({ id }) => !isUnblockedHere(id)).length,
    enabled: profileId !== 0,
  });
  const loadMoreRows = useEndReached(query);
  const { refreshing, onRefresh: refreshScreen } = usePullToRefresh(query);

  return {
    profiles: joinPages(query.data?.pages),
    query,
    refreshing,
    loadMoreRows,
    refreshScreen,
    getIsBlocked,
    toggleBlockedState,
  };
}
