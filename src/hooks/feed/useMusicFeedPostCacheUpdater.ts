import { FeedScope } from '#/api/oblune/graphql/generated';
import { patchQueries } from '#/core/query/changeAtOnce';
import {
  useInvalidateGetItemPosts,
  useInvalidateGetMusicFeedPost,
  useInvalidateGetMusicFeedPosts,
  useInvalidateGetMusicFeedPostsByScope,
} from '#/hooks/invalidation/useInvalidations';
import type { FeedPostUpdate } from '#/transformers/feed/feedPostPages';
import { getFeedPostChanges } from '#/transformers/feed/feedPostQueries';

export interface PostAddress {
  /** The post's author. */
  feedProfileId: number;
  /** The release that the post is about. */
  itemId?: number;
  itemReleaseId?: number;
}

type Options = Parameters<ReturnType<typeof useInvalidateGetMusicFeedPost>>[1];

/** Changes a post wherever it is cached, and reloads the lists that this can affect. */
export function useMusicFeedPostCacheUpdater({ feedProfileId, itemId }: PostAddress) {
  const invalidatePost = useInvalidateGetMusicFeedPost();
  const invalidateProfilePosts = useInvalidateGetMusicFeedPosts();
  const invalidateScope = useInvalidateGetMusicFeedPostsByScope();
  const invalidateItemPosts = useInvalidateGetItemPosts();

  return {
    updateFeedPost: (feedPostId: number, update: FeedPostUpdate) =>
      patchQueries(getFeedPostChanges(feedPostId, update)),
    /** "For You" stays as it is: fetched again, it would bring other posts. */
    invalidateQueries(feedPostId: number, profileIds: number[] = [], options?: Options) {
      invalidatePost(feedPostId, options);
      for (const profileId of new Set([feedProfileId, ...profileIds]))
        invalidateProfilePosts(profileId, options);
      invalidateScope(FeedScope.FRIENDS, options);
      invalidateScope(FeedScope.ALL, options);
      if (itemId) invalidateItemPosts({ itemId }, options);
    },
  };
}
