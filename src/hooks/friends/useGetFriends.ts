import { useEffect, useEffectEvent } from 'react';

import {
  FriendshipStatus,
  GetFriendRequestsDocument,
  GetFriendsDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { useHealing } from '#/hooks/query/useReadState';
import { useActiveProfileId } from '#/hooks/user/useUser';
import {
  isAnonymousFriend,
  transformCombinedFriendsTypes,
  transformFriend,
} from '#/transformers/friend/detailedFriend';
import type { AnonymousFriend, DetailedFriend } from '#/transformers/friend/types';
import { DEFAULT_TAKE_LIST, getNextPageIndexParam } from '#/transformers/paging/paging';
import { readEach } from '#/transformers/readEach';
import { ArrayUtils } from '#/utils/ArrayUtils';
import { growingPause } from '#/utils/growingPause';

type Entry = DetailedFriend | AnonymousFriend;

const A_MOMENT_MS = 1000;

/** A list that changes while it is read may bring somebody twice. */
const withoutRepeats = <Row extends Entry>(rows: Row[]) =>
  ArrayUtils.uniqueBy(rows, (row) => (isAnonymousFriend(row) ? row : row.profileId));

function useFriendPages<Row extends Entry>(
  list: Omit<Parameters<typeof usePagedList<Row[]>>[0], 'getNextSkip'>,
) {
  const query = usePagedList<Row[]>({ ...list, getNextSkip: getNextPageIndexParam });

  // People who don't say who they are aren't shown: a list that didn't grow would never report its end again.
  const { hasNextPage, isFetching, isError } = query;
  const rows = query.data?.pages.flat() ?? [];
  const isEndHidden = hasNextPage && !isFetching && !isError && isAnonymousFriend(rows.at(-1));
  const fetchOn = useEffectEvent(query.fetchNextPage);
  useEffect(() => {
    if (isEndHidden) fetchOn();
  }, [isEndHidden, rows.length]);

  const { isFetchNextPageError, errorUpdatedAt } = query;
  // A short list can't be scrolled to ask for the others.
  useHealing({ ...query, refetch: query.fetchNextPage }, isFetchNextPageError, growingPause);
  // The list reports its end whenever it is drawn, also because a page has failed.
  const fetchNextPage = () => {
    if (!isFetchNextPageError || Date.now() > errorUpdatedAt + A_MOMENT_MS) query.fetchNextPage();
  };
  return { ...query, fetchNextPage, data: withoutRepeats(rows) };
}

/** The user's friends, the newest first. */
export function useGetFriends({ take = 10, status = FriendshipStatus.MUTUAL } = {}) {
  const profileId = useActiveProfileId();
  return useFriendPages<DetailedFriend>({
    queryKey: [InvalidateQueryKeys.GetFriends, { profileId, take, status }],
    enabled: profileId !== undefined,
    complaint: 'Error fetching friends',
    async fetchPage(page) {
      const variables = { profileId: profileId!, take, status, skip: page * take };
      const { friends } = await obluneFetch(GetFriendsDocument, variables)();
      return readEach(friends, (friend) => (friend.__typename === 'Friend' ? transformFriend(friend) : null));
    },
  });
}

/** Who wants to be the user's friend. Some don't say who they are. */
export function useGetFriendRequests({ take = DEFAULT_TAKE_LIST } = {}) {
  const profileId = useActiveProfileId();
  return useFriendPages<Entry>({
    queryKey: [InvalidateQueryKeys.GetFriendRequests, { profileId, take }],
    enabled: profileId !== undefined,
    complaint: 'Error fetching friend requests',
    async fetchPage(page) {
      const variables = { profileId: profileId!, take, skip: page * take };
      const { friendRequests } = await obluneFetch(GetFriendRequestsDocument, variables)();
      return transformCombinedFriendsTypes(friendRequests);
    },
  });
}
