import { FeedScope } from '#/api/oblune/graphql/generated';
import type { GraphqlDocument } from '#/api/oblune/oblune-client/ObluneClient';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys as Keys, operationKey } from '#/core/query/queryKeys';
import { change, operation, type Change } from '#/services/changes/change';

interface Friendship {
  profileId: number;
  friendProfileId: number;
}

/** Whatever tells how the two stand to each other. "For You" would bring other posts. */
const keysOf = ({ profileId, friendProfileId }: Friendship) => [
  operationKey('GetPublicProfilePage', { profileId: friendProfileId }),
  operationKey('GetPublicProfile', { profileId: friendProfileId }),
  [Keys.GetFriends, { profileId }],
  [Keys.GetFriendRequests, { profileId }],
  [Keys.GetProfileFriends],
  [Keys.GetUnmessagedFriends, { profileId }],
  [Keys.GetMusicFeedPostsByScope, { scope: FeedScope.FRIENDS }],
  [Keys.GetMusicFeedPostLikes],
];

/** Asked twice, the backend leaves a friendship as it is. */
export const changeFriendship = <Answer>(
  document: GraphqlDocument<Answer, { input: Friendship }>,
  friendship: Friendship,
  options: Pick<Change<Answer>, 'show' | 'failure'>,
) =>
  change({
    of: `friendship with ${friendship.friendProfileId}`,
    ...operation(document, { input: friendship }),
    isRepeatable: true,
    refresh: () => keysOf(friendship).forEach((queryKey) => void queryClient.invalidateQueries({ queryKey })),
    ...options,
  });
