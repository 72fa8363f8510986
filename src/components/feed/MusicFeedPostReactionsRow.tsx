import { navigateToMusicFeedPost, navigateToShare } from '#/navigation/navigateTo';
import { openInTab } from '#/navigation/openInTab';
import { toggleFeedPostLike } from '#/services/feed/feedPostActions';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { formatHandle } from '#/transformers/formatting/names';
import { MusicFeedPostReactionsRowBase } from './MusicFeedPostReactionsRowBase';

export interface PostReactions {
  /** Without it the post can't be passed on. */
  onPressRepost?(post: MusicFeedPost): void;
  /** In place of opening the post. */
  onPressRepliesOverride?(post: MusicFeedPost): void;
}

export function MusicFeedPostReactionsRow({
  post,
  onPressRepost,
  onPressRepliesOverride,
}: PostReactions & { post: MusicFeedPost }) {
  const { feedPostId, likeCount, replyCount } = post;
  return (
    <MusicFeedPostReactionsRowBase
      item={post}
      onLikeOrUnlike={() => toggleFeedPostLike(post)}
      onLongPressLike={() => {
        if (likeCount > 0) openInTab('MusicFeedPostLikes', { feedPostId, likesCount: likeCount });
      }}
      onPressReply={() =>
        onPressRepliesOverride
          ? onPressRepliesOverride(post)
          : navigateToMusicFeedPost({ feedPostId, numberOfReplies: replyCount })
      }
      onPressRepost={onPressRepost && (() => onPressRepost(post))}
      onPressShare={() => shareMusicFeedPost({ post, sourceScreen: 'feed-post' })}
    />
  );
}

const shareMusicFeedPost = ({
  post: { feedPostId, text, author, photos, videos },
  sourceScreen,
}: {
  post: MusicFeedPost;
  sourceScreen: string;
}) =>
  navigateToShare({
    contentVariant: 'feedPost',
    sourceScreen,
    deeplinkGenerationData: { feedPostId },
    deeplinkShareData: {
      shareTitle: formatHandle(author.handle),
      shareDescription: text,
      shareImage: photos[0] ?? videos[0]?.posterUrl ?? author.picture ?? '',
    },
  });
