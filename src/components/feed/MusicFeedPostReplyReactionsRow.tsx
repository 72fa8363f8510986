import { openInTab } from '#/navigation/openInTab';
import { toggleFeedPostReplyLike } from '#/services/feed/feedPostActions';
import type { MusicFeedPostReply } from '#/transformers/feed/types';
import { MusicFeedPostReactionsRowBase } from './MusicFeedPostReactionsRowBase';

interface Props {
  reply: MusicFeedPostReply;
  replyEnabled?: boolean;
  replyHidden?: boolean;
}

export function MusicFeedPostReplyReactionsRow({ reply, ...props }: Props) {
  const { feedPostId, feedPostReplyId, likeCount, replyCount } = reply;
  return (
    <MusicFeedPostReactionsRowBase
      {...props}
      item={reply}
      onLikeOrUnlike={() => toggleFeedPostReplyLike(reply)}
      onLongPressLike={() => {
        if (likeCount > 0) openInTab('MusicFeedPostReplyLikes', { feedPostReplyId, likesCount: likeCount });
      }}
      onPressReply={() =>
        openInTab('MusicFeedPostReply', { feedPostId, feedPostReplyId, numberOfReplies: replyCount })
      }
    />
  );
}
