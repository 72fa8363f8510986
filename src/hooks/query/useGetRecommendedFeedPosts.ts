import { useInfiniteQuery, type QueryClient } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';

import { GetRecommendedFeedPostsDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { GetRecommendedFeedPostsKey } from '#/core/query/queryKeys';
import { useStartOver } from '#/hooks/lists/useStartOver';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { keepKnownPosts } from '#/transformers/feed/feedPostPages';
import { transformMusicFeedPost } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { getNextPageIndexParam } from '#/transformers/paging/paging';
import { useAppQueryClient } from './useAppQueryClient';

/** The server picks each batch independently, so a post may come twice and needs a list key for each time. */
async function queryGetRecommendedFeedPosts() {
  const { recommendedPosts } = await obluneFetch(GetRecommendedFeedPostsDocument)();
  return recommendedPosts.map((post) => transformMusicFeedPost({ post, isPostDuplicationPossible: true }));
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
  const query = useInfiniteQuery(listQuery);
  const { isRefetching, refresh } = useStartOver({ ...query, ...listQuery });
  const fetchNextPage = () => {
    if (query.hasNextPage && !query.isFetchingNextPage) void query.fetchNextPage();
  };
  return { ...query, posts: query.data?.pages.flat() ?? NO_POSTS, isRefetching, refresh, fetchNextPage };
}

const prefetchRecommendedFeedPosts = (client: QueryClient) => client.fetchInfiniteQuery(listQuery);

/** Requests the first tab's posts before the tab is drawn. */
export function usePrefetchFirstTab() {
  const client = useAppQueryClient();
  const profileId = useActiveProfileId();
  const prefetch = useCallback(async () => {
    if (!client || !profileId) return;
    try {
      await prefetchRecommendedFeedPosts(client);
    } catch (error) {
      LoggerService.warn('Failed to prefetch first tab content', { error });
    }
  }, [client, profileId]);

  useEffect(() => void prefetch(), [prefetch]);
}
