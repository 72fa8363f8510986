import { GetProfileFriendsDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useEndReached } from '#/hooks/lists/useEndReached';
import { usePaginatedProps } from '#/hooks/lists/usePaginatedProps';
import { useStartOver } from '#/hooks/lists/useStartOver';
import { transformProfileFriendFragment } from '#/transformers/friend/profileFriend';
import type { ProfileFriend } from '#/transformers/friend/types';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';
import { ArrayUtils } from '#/utils/ArrayUtils';

async function queryProfileFriends(profileId: number, page: number) {
  try {
    const variables = { profileId, skip: page * DEFAULT_TAKE_LIST, take: DEFAULT_TAKE_LIST };
    const { publicProfile } = await obluneFetch(GetProfileFriendsDocument, variables)();
    if (!publicProfile) throw new Error('There is no such profile');
    return publicProfile.friends.map(transformProfileFriendFragment);
  } catch (error) {
    LoggerService.warn('Error fetching profile friends', { error });
    throw error;
  }
}

/** The friends of any profile. */
export function useProfileFriends(profileId: number) {
  const queryKey = [InvalidateQueryKeys.GetProfileFriends, { profileId }];
  const query = usePaginatedProps({
    key: queryKey,
    fetchData: (page) => queryProfileFriends(profileId, page),
    initialPageNumber: 0,
  });
  const loadMoreRows = useEndReached(query);
  const { isRefetching: refreshing, refresh: refreshScreen } = useStartOver<ProfileFriend[]>({
    ...query,
    queryKey,
    emptyPage: [],
  });
  return {
    ...query,
    // A list that changes while it is read may bring somebody twice.
    data: ArrayUtils.uniqueBy(query.data, (friend) => friend.profileId),
    loadMoreRows,
    refreshing,
    refreshScreen,
  };
}
