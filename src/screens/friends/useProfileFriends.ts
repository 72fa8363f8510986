import { useInfiniteQuery } from '@tanstack/react-query';

import { GetProfileFriendsDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useEndReached } from '#/hooks/lists/useEndReached';
import { useStartOver } from '#/hooks/lists/useStartOver';
import { transformProfileFriendFragment } from '#/transformers/friend/profileFriend';
import type { ProfileFriend } from '#/transformers/friend/types';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';

async function queryProfileFriends(profileId: number, skip: number) {
  try {
    const variables = { profileId, skip, take: DEFAULT_TAKE_LIST };
    const { publicProfile } = await obluneFetch(GetProfileFriendsDocument, variables)();
    if (!publicProfile) throw new Error('There is no such profile');
    return publicProfile.friends.map(transformProfileFriendFragment);
  } catch (error) {
    LoggerService.warn('Error fetching profile friends', { error });
    throw error;
  }
}

/** A list that changes while it is read may bring somebody twice. */
const joinPages = (pages: ProfileFriend[][] = []) => [
  ...new Map(pages.flat().map((friend) => [friend.profileId, friend])).values(),
];

/** The friends of any profile. */
export function useProfileFriends(profileId: number) {
  const queryKey = [InvalidateQueryKeys.GetProfileFriends, { profileId }];
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam: skip }) => queryProfileFriends(profileId, skip),
    initialPageParam: 0,
    getNextPageParam: (lastPage, pages) =>
      lastPage.length > 0 ? pages.length * DEFAULT_TAKE_LIST : undefined,
  });
  const loadMoreRows = useEndReached(query);
  const { isRefetching: refreshing, refresh: refreshScreen } = useStartOver<ProfileFriend[]>({
    ...query,
    queryKey,
    emptyPage: [],
  });
  return {
    data: joinPages(query.data?.pages),
    isLoading: query.isLoading,
    isFetchingNextPage: query.isFetchingNextPage,
    // Offline, nothing fails: the request waits.
    error: query.error ?? query.isPaused,
    refetch: query.refetch,
    loadMoreRows,
    refreshing,
    refreshScreen,
  };
}
