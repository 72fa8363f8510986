import {
  FriendshipStatus,
  GetFriendRequestsDocument,
  GetPublicProfileDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';
import type { Friendship } from './changeFriendship';

/** Whether somebody who has asked the user still wants to be their friend, or is it already. */
export async function isStillAsked({ profileId, friendProfileId }: Friendship, { session }: RequestOptions) {
  for (let skip = 0; ;) {
    const page = { profileId, skip, take: DEFAULT_TAKE_LIST };
    const { friendRequests } = await obluneFetch(GetFriendRequestsDocument, page, { session })();
    if (friendRequests.some((one) => one.__typename === 'Friend' && one.profileId === friendProfileId))
      return true;
    if (friendRequests.length === 0) break;
    skip += friendRequests.length;
  }
  const them = { profileId: friendProfileId };
  const { publicProfile } = await obluneFetch(GetPublicProfileDocument, them, { session })();
  return publicProfile?.friendshipStatus === FriendshipStatus.MUTUAL;
}
