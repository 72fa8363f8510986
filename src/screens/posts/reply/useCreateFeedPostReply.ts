import { CreateFeedPostReplyDocument, type GetMusicFeedPostQuery } from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { useChange } from '#/hooks/query/useChange';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { operation } from '#/services/changes/change';
import { refreshReplies } from '#/services/feed/feedPostActions';
import { getFeedPostChanges } from '#/transformers/feed/feedPostQueries';
import { setCounts } from '#/transformers/feed/feedPostUpdates';

interface NewReply {
  feedPostId: number;
  /** The reply that is answered. */
  feedPostReplyId?: number;
  text: string;
}

/** Nothing is known to count when the post was never read. */
function countOneMore(feedPostId: number) {
  const post = queryClient.getQueryData<GetMusicFeedPostQuery>(
    operationKey('GetMusicFeedPost', { feedPostId }),
  );
  return post ? getFeedPostChanges(feedPostId, setCounts({ replyCount: post.feedPost.replyCount + 1 })) : [];
}

/** Counts a reply to a post at once, wherever the post is shown. Rejects when the backend didn't accept it. */
export function useCreateFeedPostReply() {
  const profileId = useActiveProfileId();
  const [createFeedPostReply, isPending] = useChange(({ feedPostId, feedPostReplyId, text }: NewReply) => ({
    of: `replies to post ${feedPostId}`,
    ...operation(CreateFeedPostReplyDocument, {
      input: {
        feedPostId,
        ...(feedPostReplyId && { feedPostReplyId }),
        text: text.trim(),
        profileId: profileId!,
      },
    }),
    show: feedPostReplyId ? [] : countOneMore(feedPostId),
    refresh: () => refreshReplies({ feedPostId, parentFeedPostReplyId: feedPostReplyId }),
  }));
  return { createFeedPostReply, isPending };
}
