import { useInfiniteQuery, type InfiniteData, type QueryClient } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';

import { GetRecommendedFeedPostsDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { GetRecommendedFeedPostsKey } from '#/core/query/queryKeys';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformMusicFeedPost } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { getNextPageIndexParam } from '#/transformers/paging/paging';
import { wait } from '#/utils/wait';
import { useAppQueryClient } from './useAppQueryClient';

const REFRESH_DELAY_MS = 500;

/** The server chooses each batch anew, so a post may come twice and needs a list key for each time. */
async function queryGetRecommendedFeedPosts() {
  const { recommendedPosts } = await obluneFetch(GetRecommendedFeedPostsDocument)();
  return recommendedPosts.map((post) => transformMusicFeedPost({ post, isPostDuplicationPossible: true }));
}

const listQuery = {
  queryKey: GetRecommendedFeedPostsKey,
  queryFn: queryGetRecommendedFeedPosts,
  initialPageParam: 0,
  getNextPageParam: getNextPageIndexParam,
};

type Pages = InfiniteData<MusicFeedPost[], number>;

const firstPageOnly = (data?: Pages): Pages => ({ pages: [data?.pages[0] ?? []], pageParams: [0] });

export function useGetRecommendedFeedPosts() {
  const client = useAppQueryClient();
  const query = useInfiniteQuery(listQuery);

  const startOver = async () => {
    client?.setQueryData<Pages>(GetRecommendedFeedPostsKey, firstPageOnly);
    await wait(REFRESH_DELAY_MS);
    await query.refetch();
  };
  const { refreshing: isRefetching, onRefresh: refresh } = usePullToRefresh({
    refetch: startOver,
    isPaused: query.isPaused,
  });
  const fetchNextPage = () => {
    if (query.data && !query.isFetchingNextPage) void query.fetchNextPage();
  };

  return { ...query, posts: query.data?.pages.flat() ?? [], isRefetching, refresh, fetchNextPage };
}

export const prefetchRecommendedFeedPosts = (client: QueryClient) => client.fetchInfiniteQuery(listQuery);

/** The first tab's posts are on their way before the tab is drawn. */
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
