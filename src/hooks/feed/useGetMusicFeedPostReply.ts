import {
  useGetMusicFeedPostReplyQuery,
  type GetMusicFeedPostReplyQuery,
} from '#/api/oblune/graphql/generated';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { transformMusicFeedPostReplyBackToFragment } from '#/transformers/feed/musicFeedPostToFragment';
import { transformMusicFeedPostReply } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPostReply } from '#/transformers/feed/types';
import { findCachedReply } from './findCachedPosts';

const GetMusicFeedPostReplyQueryMapper = ({ feedPostReply }: GetMusicFeedPostReplyQuery) =>
  transformMusicFeedPostReply(feedPostReply);

function readFromLists(feedPostReplyId: number): GetMusicFeedPostReplyQuery | undefined {
  const known = findCachedReply(feedPostReplyId);
  return known && { __typename: 'Query', feedPostReply: transformMusicFeedPostReplyBackToFragment(known) };
}

export function useGetMusicFeedPostReply(feedPostReplyId: number) {
  const query = useGetMusicFeedPostReplyQuery<MusicFeedPostReply>(
    { feedPostReplyId },
    {
      select: GetMusicFeedPostReplyQueryMapper,
      initialData: () => readFromLists(feedPostReplyId),
      initialDataUpdatedAt: 0,
    },
  );
  const { refreshing: isRefreshing, onRefresh: refresh } = usePullToRefresh(query);
  return { ...query, isRefreshing, refresh };
}
