import { FeedScope, type FriendshipStatus } from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys as Keys, operationKey } from '#/core/query/queryKeys';
import { registerReset } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { change, type Change } from '#/services/changes/change';
import {
  OptimisticFriendshipStatusAtom,
  setOptimisticFriendshipStatus,
} from '#/states/Friends/optimisticFriendshipStatusAtom';
import { getFriendshipPatches } from '#/transformers/friend/friendshipPatches';
import type { DetailedFriend } from '#/transformers/friend/types';

export interface Friendship {
  profileId: number;
  friendProfileId: number;
}

/** Whatever tells how the two stand to each other. "For You" would bring other posts. */
const keysOf = ({ profileId, friendProfileId }: Friendship) => [
  operationKey('GetPublicProfilePage', { profileId: friendProfileId }),
  operationKey('GetPublicProfile', { profileId: friendProfileId }),
  [Keys.GetFriends, { profileId }],
  [Keys.GetFriendRequests, { profileId }],
  operationKey('ActivityTabCounts', { profileId }),
  [Keys.GetProfileFriends],
  [Keys.GetUnmessagedFriends, { profileId }],
  [Keys.GetMusicFeedPostsByScope, { scope: FeedScope.FRIENDS }],
  [Keys.GetMusicFeedPostLikes],
  [Keys.GetCommunityChatChannelMembers],
];

interface Wish {
  status: FriendshipStatus | null;
  /** What had become of the person before. */
  before?: FriendshipStatus;
}

/** What is wanted of each friendship that is being changed. */
const wishes = new Map<string, Wish>();
registerReset('forms', () => wishes.clear());

interface FriendshipChange<Answer> extends Pick<Change<Answer>, 'input' | 'send' | 'failure'> {
  friendship: Friendship;
  /** How the two stand to each other once it is made. */
  status: FriendshipStatus | null;
  newFriend?: DetailedFriend;
}

/**
 * Resolves to undefined when its end concerns nobody: the same is on its way already, as after a second tap, or
 * something else is wanted by now. Asked twice, the backend leaves a friendship as it is.
 */
export async function changeFriendship<Answer>(what: FriendshipChange<Answer>) {
  const { friendship, status, newFriend, ...request } = what;
  const { profileId, friendProfileId } = friendship;
  const name = `${profileId} and ${friendProfileId}`;
  const earlier = wishes.get(name);
  if (earlier?.status === status) return undefined;

  const { before } = earlier ?? { before: AppAtomStore.get(OptimisticFriendshipStatusAtom)[friendProfileId] };
  const wish = { status, before };
  const isLast = () => wishes.get(name) === wish;
  wishes.set(name, wish);
  setOptimisticFriendshipStatus(friendProfileId, status);
  try {
    const answer = await change({
      ...request,
      of: `friendship with ${friendProfileId}`,
      isRepeatable: true,
      show: getFriendshipPatches(friendship, status, newFriend),
      refresh: () =>
        keysOf(friendship).forEach((queryKey) => void queryClient.invalidateQueries({ queryKey })),
    });
    return isLast() ? answer : undefined;
  } catch {
    if (isLast()) setOptimisticFriendshipStatus(friendProfileId, before);
    return undefined;
  } finally {
    if (isLast()) wishes.delete(name);
  }
}
