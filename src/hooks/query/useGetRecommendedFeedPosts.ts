import { useEffect } from 'react';

import { GetRecommendedFeedPostsDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { GetRecommendedFeedPostsKey } from '#/core/query/queryKeys';
import { useEndReached } from '#/hooks/lists/useEndReached';
import { usePages } from '#/hooks/lists/usePages';
import { useStartOver } from '#/hooks/lists/useStartOver';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { keepKnownPosts } from '#/transformers/feed/feedPostPages';
import { transformMusicFeedPost } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { getNextPageIndexParam } from '#/transformers/paging/paging';
import { readEach } from '#/transformers/readEach';

/** The server picks each batch independently, so a post may come twice and needs a list key for each time. */
async function queryGetRecommendedFeedPosts() {
  const { recommendedPosts } = await obluneFetch(GetRecommendedFeedPostsDocument)();
  return readEach(recommendedPosts, (post) =>
    transformMusicFeedPost({ post, isPostDuplicationPossible: true }),
  );
}

const listQuery = {
  queryKey: GetRecommendedFeedPostsKey,
  queryFn: queryGetRecommendedFeedPosts,
  initialPageParam: 0,
  getNextPageParam: getNextPageIndexParam,
  structuralSharing: keepKnownPosts,
  // Fetched again, it brings other posts, which nobody who is reading these wants.
  staleTime: Infinity,
};

const NO_POSTS: MusicFeedPost[] = [];

export function useGetRecommendedFeedPosts() {
  const query = usePages(listQuery);
  const { isRefetching, refresh } = useStartOver({ ...query, ...listQuery });
  return {
    ...query,
    posts: query.data?.pages.flat() ?? NO_POSTS,
    isRefetching,
    refresh,
    fetchNextPage: useEndReached(query),
  };
}

/** Requests the first tab's posts before the tab is drawn. */
export function usePrefetchFirstTab() {
  const profileId = useActiveProfileId();
  useEffect(() => {
    if (!profileId) return;
    queryClient
      .fetchInfiniteQuery(listQuery)
      .catch((error) => LoggerService.warn('Failed to prefetch first tab content', { error }));
  }, [profileId]);
}
