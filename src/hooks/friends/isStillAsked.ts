import {
  FriendshipStatus,
  GetFriendRequestsDocument,
  GetPublicProfileDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import type { Friendship } from './changeFriendship';

const TAKE = 100;

/** Whether somebody who has asked the user still wants to be their friend, or is it already. */
export async function isStillAsked({ profileId, friendProfileId }: Friendship, { session }: RequestOptions) {
  for (let skip = 0; ; skip += TAKE) {
    const page = { profileId, skip, take: TAKE };
    const { friendRequests } = await obluneFetch(GetFriendRequestsDocument, page, { session })();
    if (friendRequests.some((one) => one.__typename === 'Friend' && one.profileId === friendProfileId))
      return true;
    if (friendRequests.length < TAKE) break;
  }
  const them = { profileId: friendProfileId };
  const { publicProfile } = await obluneFetch(GetPublicProfileDocument, them, { session })();
  return publicProfile?.friendshipStatus === FriendshipStatus.MUTUAL;
}
