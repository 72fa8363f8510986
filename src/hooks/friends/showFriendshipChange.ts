import type { InfiniteData } from '@tanstack/react-query';

import { FriendshipStatus } from '#/api/oblune/graphql/generated';
import { optimisticUpdate } from '#/core/query/optimisticUpdate';
import { queryClient } from '#/core/query/queryClient';
import { GetRecommendedFeedPostsKey, InvalidateQueryKeys } from '#/core/query/queryKeys';
import type { MusicFeedPost } from '#/transformers/feed/types';
import type { AnonymousFriend, DetailedFriend } from '#/transformers/friend/types';

type Pages<Row> = InfiniteData<Row[]>;

const mapPages = <Row>(data: Pages<Row>, change: (page: Row[], place: number) => Row[]): Pages<Row> => ({
  ...data,
  pages: data.pages.map(change),
});

const withoutRequest = (profileId: number, friendProfileId: number) => ({
  key: [InvalidateQueryKeys.GetFriendRequests, { profileId }],
  update: (requests: Pages<DetailedFriend | AnonymousFriend>) =>
    mapPages(requests, (page) =>
      page.filter((request) => !('profileId' in request) || request.profileId !== friendProfileId),
    ),
});

const withFriend = (profileId: number, friend: DetailedFriend) => ({
  key: [InvalidateQueryKeys.GetFriends, { profileId }],
  update: (friends: Pages<DetailedFriend>) =>
    friends.pages.length > 0
      ? mapPages(friends, (page, place) => (place === 0 ? [friend, ...page] : page))
      : { pages: [[friend]], pageParams: [0] },
});

type Mark = Pick<MusicFeedPost, 'hasSentFriendRequest'> & Pick<MusicFeedPost['author'], 'friendshipStatus'>;

/**
 * Marks somebody's posts in the feed, and gives back how they were marked. A running fetch isn't cancelled:
 * this feed isn't fetched again afterwards, since that would bring other posts.
 */
function markPostsOf(authorId: number, { hasSentFriendRequest, friendshipStatus }: Mark): Mark | undefined {
  const data = queryClient.getQueryData<Pages<MusicFeedPost>>(GetRecommendedFeedPostsKey);
  const known = data?.pages.flat().find(({ author }) => author.id === authorId);
  if (!data || !known) return undefined;
  const mark = (post: MusicFeedPost): MusicFeedPost =>
    post.author.id === authorId
      ? { ...post, hasSentFriendRequest, author: { ...post.author, friendshipStatus } }
      : post;
  queryClient.setQueryData(
    GetRecommendedFeedPostsKey,
    mapPages(data, (page) => page.map(mark)),
  );
  return {
    hasSentFriendRequest: known.hasSentFriendRequest,
    friendshipStatus: known.author.friendshipStatus,
  };
}

/** Shows somebody as added before the backend has answered. */
export async function showAsAdded(profileId: number, friend: DetailedFriend) {
  const isAcceptance = friend.requestedBy === 'other';
  const earlierMark = markPostsOf(friend.profileId, {
    hasSentFriendRequest: true,
    friendshipStatus: FriendshipStatus.PENDING,
  });
  const lists = await optimisticUpdate([
    withoutRequest(profileId, friend.profileId),
    ...(isAcceptance ? [withFriend(profileId, friend)] : []),
  ]);
  return {
    rollback() {
      lists.rollback();
      if (earlierMark) markPostsOf(friend.profileId, earlierMark);
    },
  };
}

export const hideRequest = (profileId: number, friendProfileId: number) =>
  optimisticUpdate([withoutRequest(profileId, friendProfileId)]);
