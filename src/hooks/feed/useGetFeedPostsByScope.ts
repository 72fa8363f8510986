import { useInfiniteQuery } from '@tanstack/react-query';

import {
  GetFeedPostsByScopeDocument,
  type FeedPostMainType,
  type FeedScope,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useStartOver } from '#/hooks/lists/useStartOver';
import { keepKnownPosts } from '#/transformers/feed/feedPostPages';
import { transformMusicFeedPost } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { getNextSkipOf } from '#/transformers/paging/paging';

const TAKE = 35;

interface Wanted {
  scope: FeedScope;
  /** The artist whom the posts are about. */
  artistProfileId?: number;
  mainType?: FeedPostMainType;
}

async function queryPosts(variables: Wanted, skip: number) {
  try {
    const { feedPosts } = await obluneFetch(GetFeedPostsByScopeDocument, {
      ...variables,
      skip,
      take: TAKE,
    })();
    return feedPosts.map((post) => transformMusicFeedPost({ post }));
  } catch (error) {
    LoggerService.warn('Error fetching music feed posts', { error });
    throw error;
  }
}

const NO_POSTS: MusicFeedPost[] = [];

/** The posts of the user's friends, or those about an artist. */
export function useGetFeedPostsByScope({ enabled = true, ...wanted }: Wanted & { enabled?: boolean }) {
  const { scope, artistProfileId, mainType } = wanted;
  const variables: Wanted = {
    scope,
    ...(artistProfileId !== undefined && { artistProfileId }),
    ...(mainType !== undefined && { mainType }),
  };
  const queryKey = [InvalidateQueryKeys.GetMusicFeedPostsByScope, variables];
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => queryPosts(variables, pageParam),
    initialPageParam: 0,
    getNextPageParam: getNextSkipOf(TAKE),
    structuralSharing: keepKnownPosts,
    enabled,
  });
  const { isRefetching, refresh } = useStartOver({ ...query, queryKey, emptyPage: NO_POSTS });
  const fetchNextPage = () => {
    if (query.data && query.hasNextPage && !query.isFetchingNextPage) void query.fetchNextPage();
  };
  return { ...query, posts: query.data?.pages.flat() ?? NO_POSTS, isRefetching, refresh, fetchNextPage };
}
