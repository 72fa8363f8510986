import type { InfiniteData } from '@tanstack/react-query';

import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { rowsOf, type FeedPostsPage } from '#/transformers/feed/feedPostPages';
import { FEED_POST_LIST_KEYS } from '#/transformers/feed/feedPostQueries';
import type { MusicFeedPost, MusicFeedPostReply } from '#/transformers/feed/types';

const pagesUnder = <Page>(queryKey: readonly unknown[]) =>
  queryClient.getQueriesData<InfiniteData<Page>>({ queryKey }).flatMap(([, data]) => data?.pages ?? []);

/** A post as any list has it, quoted posts included. */
export function findCachedPost(feedPostId: number): MusicFeedPost | undefined {
  const rows = FEED_POST_LIST_KEYS.flatMap((key) => pagesUnder<FeedPostsPage>(key)).flatMap(rowsOf);
  const known = rows.find((post) => post.feedPostId === feedPostId);
  if (known) return known.repost?.isQuotedRepost === false ? { ...known, repost: undefined } : known;
  return rows.flatMap(({ repost }) =>
    repost?.isQuotedRepost && repost.originalPost.feedPostId === feedPostId ? repost.originalPost : [],
  )[0];
}

export const findCachedReply = (feedPostReplyId: number) =>
  pagesUnder<MusicFeedPostReply[]>([InvalidateQueryKeys.GetMusicFeedPostReplies])
    .flat()
    .find((reply) => reply.feedPostReplyId === feedPostReplyId);
