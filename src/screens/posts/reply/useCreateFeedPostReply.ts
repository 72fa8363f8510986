import { CreateFeedPostReplyDocument, type GetMusicFeedPostQuery } from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change, operation } from '#/services/changes/change';
import { refreshReplies } from '#/services/feed/feedPostActions';
import { getFeedPostChanges } from '#/transformers/feed/feedPostQueries';
import { setReplyCount } from '#/transformers/feed/feedPostUpdates';

type Answered = Pick<NewReply, 'feedPostId' | 'feedPostReplyId'>;

/** Under which the form keeps its text. */
export const replyDraft = ({ feedPostId, feedPostReplyId }: Answered) =>
  `reply to ${feedPostReplyId ?? 'post'} of ${feedPostId}`;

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
  return post ? getFeedPostChanges(feedPostId, setReplyCount(post.feedPost.replyCount + 1)) : [];
}

/** Counts a reply to a post at once, wherever the post is shown. Rejects when the backend didn't accept it. */
export function useCreateFeedPostReply() {
  const profileId = useActiveProfileId();
  const createFeedPostReply = ({ feedPostId, feedPostReplyId, text }: NewReply) =>
    change({
      of: `replies to post ${feedPostId}`,
      ...operation(CreateFeedPostReplyDocument, {
        input: {
          feedPostId,
          ...(feedPostReplyId && { feedPostReplyId }),
          text: text.trim(),
          profileId: profileId!,
        },
      }),
      draft: replyDraft({ feedPostId, feedPostReplyId }),
      show: feedPostReplyId ? [] : countOneMore(feedPostId),
      refresh: () => refreshReplies({ feedPostId, parentFeedPostReplyId: feedPostReplyId }),
    });
  return { createFeedPostReply };
}
