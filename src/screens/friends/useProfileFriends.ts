import { GetProfileFriendsDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { transformProfileFriendFragment } from '#/transformers/friend/profileFriend';
import type { ProfileFriend } from '#/transformers/friend/types';
import { DEFAULT_TAKE_LIST as TAKE, getNextPageIndexParam } from '#/transformers/paging/paging';
import { readEach } from '#/transformers/readEach';
import { ArrayUtils } from '#/utils/ArrayUtils';

/** The friends of any profile. */
export function useProfileFriends(profileId: number) {
  const list = usePagedList<ProfileFriend[]>({
    queryKey: [InvalidateQueryKeys.GetProfileFriends, { profileId }],
    async fetchPage(page) {
      const variables = { profileId, skip: page * TAKE, take: TAKE };
      const { publicProfile } = await obluneFetch(GetProfileFriendsDocument, variables)();
      if (!publicProfile) throw new Error('There is no such profile');
      return readEach(publicProfile.friends, transformProfileFriendFragment);
    },
    getNextSkip: getNextPageIndexParam,
    complaint: 'Error fetching profile friends',
  });
  return {
    ...list,
    // A list that changes while it is read may bring somebody twice.
    data: ArrayUtils.uniqueBy(list.data?.pages.flat() ?? [], (friend) => friend.profileId),
  };
}
