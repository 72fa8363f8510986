import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys, operationKey } from '#/core/query/queryKeys';
import type { MusicFeedPostReply } from '#/transformers/feed/types';
import { recountFeedPost } from './feedPostActions';

/** Reads again what a new or a deleted reply changes: its thread, whom it answers, and how often that was answered. */
export function refreshReplies({
  feedPostId,
  parentFeedPostReplyId,
}: Pick<MusicFeedPostReply, 'feedPostId' | 'parentFeedPostReplyId'>) {
  void recountFeedPost(feedPostId);
  const keys = [
    [InvalidateQueryKeys.GetMusicFeedPostReplies, { feedPostId }],
    [InvalidateQueryKeys.GetProfileFeedPostReplies],
    ...(parentFeedPostReplyId
      ? [operationKey('GetMusicFeedPostReply', { feedPostReplyId: parentFeedPostReplyId })]
      : []),
  ];
  for (const queryKey of keys) void queryClient.invalidateQueries({ queryKey });
}
