import { CreateFeedPostReplyDocument, FeedScope } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { changeAtOnce } from '#/core/query/changeAtOnce';
import { useSendOnce } from '#/hooks/query/useSendOnce';
import {
  useInvalidateGetMusicFeedPost,
  useInvalidateGetMusicFeedPostReplies,
  useInvalidateGetMusicFeedPostReply,
  useInvalidateGetMusicFeedPostsByScope,
  useInvalidateGetProfileFeedPostReplies,
} from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { getFeedPostChanges } from '#/transformers/feed/feedPostQueries';
import { countReply } from '#/transformers/feed/feedPostUpdates';

interface NewReply {
  feedPostId: number;
  /** The reply that is answered. */
  feedPostReplyId?: number;
  text: string;
}

/**
 * Counts a reply to a post at once, wherever the post is shown. Rejects when the backend didn't accept it.
 */
export function useCreateFeedPostReply() {
  const profileId = useActiveProfileId();
  const sendOnce = useSendOnce();
  const invalidatePost = useInvalidateGetMusicFeedPost();
  const invalidateReplies = useInvalidateGetMusicFeedPostReplies();
  const invalidateReply = useInvalidateGetMusicFeedPostReply();
  const invalidateScope = useInvalidateGetMusicFeedPostsByScope();
  const invalidateProfileReplies = useInvalidateGetProfileFeedPostReplies();

  async function createFeedPostReply({ feedPostId, feedPostReplyId, text }: NewReply) {
    if (profileId === undefined) throw new Error('Nobody is signed in');
    const input = { feedPostId, ...(feedPostReplyId && { feedPostReplyId }), text: text.trim(), profileId };
    const isToPost = !feedPostReplyId;
    try {
      await changeAtOnce({
        of: `replies to post ${feedPostId}`,
        show: isToPost ? getFeedPostChanges(feedPostId, countReply(1)) : [],
        takeBack: isToPost ? getFeedPostChanges(feedPostId, countReply(-1)) : [],
        send: () =>
          sendOnce(input, (requestId) =>
            obluneFetch(CreateFeedPostReplyDocument, { input }, { requestId })(),
          ),
      });
    } finally {
      invalidatePost(feedPostId);
      invalidateReplies({ feedPostId });
      if (feedPostReplyId) {
        invalidateReplies({ feedPostId, feedPostReplyId });
        invalidateReply(feedPostReplyId);
      }
      invalidateScope(FeedScope.FRIENDS, { refetchType: 'none' });
      invalidateProfileReplies();
    }
  }
  return { createFeedPostReply };
}
