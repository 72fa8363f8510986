import { GetBlockedProfilesDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { ArrayUtils } from '#/utils/ArrayUtils';
import { useBlockedState, type BlockedProfile } from './useBlockedState';

const TAKE = 20;

/** A list that changes while it is read may bring a row twice. */
const joinPages = (pages: BlockedProfile[][] = []) => ArrayUtils.uniqueBy(pages.flat(), ({ id }) => id);

export function useBlockedAccountsScreen() {
  const profileId = useActiveProfileId() ?? 0;
  const { getIsBlocked, toggleBlockedState } = useBlockedState(profileId);

  const query = usePagedList({
    queryKey: [InvalidateQueryKeys.GetBlockedProfiles, { profileId, take: TAKE }],
    async fetchPage(skip) {
      const answer = await obluneFetch(GetBlockedProfilesDocument, { profileId, take: TAKE, skip })();
      return answer.blockedProfiles.data;
    },
    // People unblocked here have left the backend's list, and those after them have moved up.
    getNextSkip: (lastPage, pages) =>
      lastPage.length < TAKE ? undefined : joinPages(pages).filter(getIsBlocked).length,
    complaint: 'Error fetching blocked accounts',
    enabled: profileId !== 0,
  });
  return { profiles: joinPages(query.data?.pages), query, getIsBlocked, toggleBlockedState };
}
