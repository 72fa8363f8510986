import type { InfiniteData, QueryKey } from '@tanstack/react-query';

import type {
  FriendshipStatus,
  GetMusicFeedPostQuery,
  GetMusicFeedPostReplyQuery,
} from '#/api/oblune/graphql/generated';
import { patchRow } from '#/core/query/patchRows';
import {
  GetRecommendedFeedPostsKey,
  InvalidateQueryKeys,
  operationKey,
  OWN_PROFILE_FEED_POSTS_INFINITE_TAG,
  PUBLIC_PROFILE_FEED_POSTS_INFINITE_TAG,
} from '#/core/query/queryKeys';
import type { CachePatch } from '#/core/query/showChange';
import {
  removeRows,
  updateInfiniteMusicFeedPostPages,
  updateMusicFeedPostPages,
  type FeedPostsPage,
  type FeedPostUpdate,
} from './feedPostPages';
import type { MusicFeedPost, MusicFeedPostReply } from './types';

/** How the keys of all lists begin whose pages hold posts. */
export const FEED_POST_LIST_KEYS: QueryKey[] = [
  GetRecommendedFeedPostsKey,
  [InvalidateQueryKeys.GetMusicFeedPostsByScope],
  [InvalidateQueryKeys.GetMusicFeedPosts, OWN_PROFILE_FEED_POSTS_INFINITE_TAG],
  [InvalidateQueryKeys.GetPublicProfileFeedPosts, PUBLIC_PROFILE_FEED_POSTS_INFINITE_TAG],
  [InvalidateQueryKeys.GetItemPosts],
];

/** Changes a post in every list. */
export const getListedPostChanges = (feedPostId: number, update: FeedPostUpdate): CachePatch[] =>
  FEED_POST_LIST_KEYS.map((key) => ({
    key,
    update: (data: InfiniteData<FeedPostsPage, unknown>) =>
      updateInfiniteMusicFeedPostPages(data, feedPostId, update),
  }));

/** Takes posts out of every list. */
export const getListedRemovals = (isGone: (post: MusicFeedPost) => boolean): CachePatch[] =>
  FEED_POST_LIST_KEYS.map((key) => ({
    key,
    update: (data: InfiniteData<FeedPostsPage, unknown>) => removeRows(data, isGone),
  }));

/**
 * Changes a post in every cached query. The post's own query holds the backend's record, so an update may only touch
 * what both have: likes, counts, reposts, and of the poll its votes.
 */
export const getFeedPostChanges = (feedPostId: number, update: FeedPostUpdate): CachePatch[] => [
  ...getListedPostChanges(feedPostId, update),
  {
    key: operationKey('GetMusicFeedPost', { feedPostId }),
    update: ({ feedPost }: GetMusicFeedPostQuery) => {
      const next = update(feedPost as unknown as MusicFeedPost);
      return next && ({ feedPost: next } as unknown as GetMusicFeedPostQuery);
    },
  },
];

/** Shows how the user stands to somebody beside all that they have written. */
export function getAuthorChanges(authorId: number, friendshipStatus: FriendshipStatus | null): CachePatch[] {
  const mark = <Said extends { author: object }>(said: Said) => ({
    ...said,
    author: { ...said.author, friendshipStatus },
  });
  return [
    ...FEED_POST_LIST_KEYS.map((key) => ({
      key,
      update: (data: InfiniteData<FeedPostsPage, unknown>) =>
        updateMusicFeedPostPages(data, (post) =>
          post.author.id === authorId
            ? { ...mark(post), hasSentFriendRequest: friendshipStatus !== null }
            : post,
        ),
    })),
    {
      key: operationKey('GetMusicFeedPost'),
      update: ({ feedPost }: GetMusicFeedPostQuery) =>
        feedPost.author.id === authorId ? { feedPost: mark(feedPost) } : undefined,
    },
    {
      key: operationKey('GetMusicFeedPostReply'),
      update: ({ feedPostReply }: GetMusicFeedPostReplyQuery) =>
        feedPostReply.author.id === authorId ? { feedPostReply: mark(feedPostReply) } : undefined,
    },
    patchRow<MusicFeedPostReply>(
      [InvalidateQueryKeys.GetMusicFeedPostReplies],
      ({ author }) => author.id === authorId,
      mark,
    ),
  ];
}
