import { useInfiniteQuery } from '@tanstack/react-query';

import { GetMusicFeedPostRepliesDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useStartOver } from '#/hooks/lists/useStartOver';
import { transformMusicFeedPostReply } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPostReply } from '#/transformers/feed/types';
import { DEFAULT_TAKE_LIST, getNextSkipOf } from '#/transformers/paging/paging';

interface Wanted {
  feedPostId: number;
  /** The reply whose own replies are wanted. */
  feedPostReplyId?: number;
  /** Admits only these. */
  replyIds?: number[];
}

async function queryReplies(variables: Wanted & { take: number }, skip: number) {
  try {
    const { feedPostReplies } = await obluneFetch(GetMusicFeedPostRepliesDocument, { ...variables, skip })();
    return feedPostReplies.map(transformMusicFeedPostReply);
  } catch (error) {
    LoggerService.warn('Error fetching music feed post replies', { error });
    throw error;
  }
}

const NO_REPLIES: MusicFeedPostReply[] = [];

export function useGetMusicFeedPostReplies({ feedPostId, feedPostReplyId, replyIds }: Wanted) {
  const variables = {
    feedPostId,
    ...(feedPostReplyId !== undefined && { feedPostReplyId }),
    ...(replyIds && { replyIds }),
    take: DEFAULT_TAKE_LIST,
  };
  const queryKey = [InvalidateQueryKeys.GetMusicFeedPostReplies, variables];
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => queryReplies(variables, pageParam),
    initialPageParam: 0,
    getNextPageParam: getNextSkipOf(DEFAULT_TAKE_LIST),
  });
  const { isRefetching, refresh } = useStartOver({ ...query, queryKey, emptyPage: NO_REPLIES });
  const fetchNextPage = () => {
    if (query.data && query.hasNextPage && !query.isFetchingNextPage) void query.fetchNextPage();
  };
  return { ...query, data: query.data?.pages.flat() ?? NO_REPLIES, isRefetching, refresh, fetchNextPage };
}
