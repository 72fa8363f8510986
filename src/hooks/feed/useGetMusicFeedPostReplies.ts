import { GetMusicFeedPostRepliesDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { transformMusicFeedPostReply } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPostReply } from '#/transformers/feed/types';
import { DEFAULT_TAKE_LIST, getNextSkipOf } from '#/transformers/paging/paging';
import { readEach } from '#/transformers/readEach';
import { ArrayUtils } from '#/utils/ArrayUtils';

interface Wanted {
  feedPostId: number;
  /** The reply whose own replies are wanted. */
  feedPostReplyId?: number;
  replyIds?: number[];
}

export function useGetMusicFeedPostReplies({ feedPostId, feedPostReplyId, replyIds }: Wanted) {
  const variables = {
    feedPostId,
    ...(feedPostReplyId !== undefined && { feedPostReplyId }),
    ...(replyIds && { replyIds }),
    take: DEFAULT_TAKE_LIST,
  };
  const query = usePagedList<MusicFeedPostReply[]>({
    queryKey: [InvalidateQueryKeys.GetMusicFeedPostReplies, variables],
    async fetchPage(skip) {
      const { feedPostReplies } = await obluneFetch(GetMusicFeedPostRepliesDocument, {
        ...variables,
        skip,
      })();
      return readEach(feedPostReplies, transformMusicFeedPostReply);
    },
    getNextSkip: getNextSkipOf(DEFAULT_TAKE_LIST),
    complaint: 'Error fetching music feed post replies',
  });
  const data = ArrayUtils.uniqueBy(query.data?.pages.flat() ?? [], (reply) => reply.feedPostReplyId);
  return { ...query, data };
}
