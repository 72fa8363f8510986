import type {
  FriendshipStatus,
  GetPublicProfilePageQuery,
  GetPublicProfileQuery,
} from '#/api/oblune/graphql/generated';
import { patchRow, patchRows } from '#/core/query/patchRows';
import { InvalidateQueryKeys as Keys, operationKey, profileViewersPagesKey } from '#/core/query/queryKeys';
import type { CachePatch } from '#/core/query/showChange';
import { getAuthorChanges } from '#/transformers/feed/feedPostQueries';
import { patchPage } from '#/transformers/profile/profilePageUpdates';
import type { PublicProfile } from '#/transformers/profile/types';
import type { Viewer } from '#/transformers/viewers/viewer';
import { JUST_NOW } from './detailedFriend';
import type { AnonymousFriend, DetailedFriend, ProfileFriend } from './types';

type Like = Pick<Viewer, 'profileId' | 'friendshipStatus'>;

interface Friendship {
  /** Whose friends and requests they are. */
  profileId: number;
  friendProfileId: number;
}

const isOther = (friendProfileId: number) => (row: DetailedFriend | AnonymousFriend) =>
  !('profileId' in row) || row.profileId !== friendProfileId;

const withoutRequest = ({ profileId, friendProfileId }: Friendship) =>
  patchRows<DetailedFriend | AnonymousFriend>([Keys.GetFriendRequests, { profileId }], (requests) =>
    requests.filter(isOther(friendProfileId)),
  );

/** The newest friend comes first. */
const patchFriends = ({ profileId, friendProfileId }: Friendship, friend?: DetailedFriend) =>
  patchRows<DetailedFriend>([Keys.GetFriends, { profileId }], (friends, place) => {
    const others = friends.filter(isOther(friendProfileId));
    return friend && place === 0 ? [{ ...friend, lastSeen: JUST_NOW }, ...others] : others;
  });

/**
 * Shows how somebody stands to the user wherever the two meet: on the person's page, in every list of people and beside
 * their posts. A new friend joins the list of friends.
 */
export function getFriendshipPatches(
  friendship: Friendship,
  friendshipStatus: FriendshipStatus | null,
  newFriend?: DetailedFriend,
): CachePatch[] {
  const { profileId, friendProfileId } = friendship;
  const isThem = (row: { profileId: number }) => row.profileId === friendProfileId;
  const mark = () => ({ friendshipStatus });
  return [
    {
      key: operationKey('GetPublicProfilePage', { profileId: friendProfileId }),
      update: (page: GetPublicProfilePageQuery) =>
        patchPage(page, ({ profile }) => ({ profile: { ...profile, friendshipStatus } })),
    },
    {
      key: operationKey('GetPublicProfile', { profileId: friendProfileId }),
      update: ({ publicProfile }: GetPublicProfileQuery) =>
        publicProfile && { publicProfile: { ...publicProfile, friendshipStatus } },
    },
    withoutRequest(friendship),
    patchFriends(friendship, newFriend),
    patchRow<ProfileFriend>([Keys.GetProfileFriends], isThem, () => ({
      watcherFriendshipStatus: friendshipStatus,
    })),
    patchRow<Viewer>(profileViewersPagesKey(profileId), isThem, mark),
    patchRow<Like>([Keys.GetMusicFeedPostLikes], isThem, mark),
    patchRow<Like>([Keys.GetMusicFeedPostReplyLikes], isThem, mark),
    patchRow<{ profile: PublicProfile }>(
      [Keys.GetCommunityChatChannelMembers],
      ({ profile }) => profile.id === friendProfileId,
      ({ profile }) => ({ profile: { ...profile, friendshipStatus } }),
    ),
    ...getAuthorChanges(friendProfileId, friendshipStatus),
  ];
}
