import { useInfiniteQuery } from '@tanstack/react-query';

import { GetItemPostsDocument, type FeedPostMainType } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useStartOver } from '#/hooks/lists/useStartOver';
import { transformPaginatedInvestorFeedPost } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { DEFAULT_TAKE_LIST, getNextSkipParam, type Page } from '#/transformers/paging/paging';

interface Input {
  itemId: number;
  itemReleaseId: number;
  /** Only posts of these kinds. */
  mainType?: FeedPostMainType[];
}

/** The posts about a release, page by page. The feed writes into the cached pages. */
export function useGetItemPosts({ itemId, itemReleaseId, mainType }: Input) {
  const release = { itemId, itemReleaseId, mainType: mainType ?? null };
  const queryKey = [InvalidateQueryKeys.GetItemPosts, release];

  const { data, ...query } = useInfiniteQuery({
    queryKey,
    queryFn: async ({ pageParam: skip }) => {
      const { itemPosts } = await obluneFetch(GetItemPostsDocument, {
        ...release,
        take: DEFAULT_TAKE_LIST,
        skip,
      })();
      return transformPaginatedInvestorFeedPost(itemPosts);
    },
    initialPageParam: 0,
    getNextPageParam: getNextSkipParam,
    enabled: itemId > 0,
  });

  const startOver = useStartOver<Page<MusicFeedPost>>({
    queryKey,
    emptyPage: { data: [], total: 0 },
    refetch: query.refetch,
    isPaused: query.isPaused,
  });

  return {
    ...query,
    data: data?.pages.flatMap((page) => page.data) ?? [],
    fetchNextPage: async () => {
      if (data && query.hasNextPage && !query.isFetchingNextPage) await query.fetchNextPage();
    },
    ...startOver,
  };
}
