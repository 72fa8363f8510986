import { useEffect } from 'react';

import { PostOptionsButton } from '#/components/feed/MusicFeedItem';
import { MusicFeedPostDeletedPost } from '#/components/feed/MusicFeedPostDeleted';
import { Events } from '#/core/events/AppEventEmitter';
import { useGetMusicFeedPost } from '#/hooks/feed/useGetMusicFeedPost';
import { useActiveProfileId, useIsAdminRoleLevel } from '#/hooks/user/useUser';
import { openOverTabs } from '#/navigation/openOverTabs';
import type { ScreenProps } from '#/navigation/routes';
import { openRepostSheet } from '#/services/feed/feedPostActions';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { MusicFeedPostAddFriendButton } from './MusicFeedPostAddFriendButton';
import { PostBlock, SubjectSkeleton } from './PostHeader';
import { Thread } from './Thread';
import { useReplies } from './useReplies';

const replyTo = ({ feedPostId }: Pick<MusicFeedPost, 'feedPostId'>) =>
  openOverTabs('AddMusicFeedPostReply', { feedPostId, type: 'replyToPost' });

export function MusicFeedPostScreen({ navigation, route }: ScreenProps<'MusicFeedPost'>) {
  const { feedPostId, highlightedReplyId, numberOfReplies } = route.params;
  const post = useGetMusicFeedPost(feedPostId);
  const replies = useReplies({ feedPostId, highlightedReplyId });

  // A post that was only passed on has its likes and replies under its own id.
  const ownId = post.data?.feedPostId ?? feedPostId;
  useEffect(() => {
    if (ownId !== feedPostId) navigation.setParams({ feedPostId: ownId });
  }, [navigation, ownId, feedPostId]);

  return (
    <Thread<MusicFeedPost>
      of={post}
      waiting={<SubjectSkeleton />}
      replies={replies}
      numberOfReplies={numberOfReplies}
      createdEvent={Events.MUSIC_FEED_POST_REPLY_CREATED}
      onReply={replyTo}
    >
      {(subject) => (subject.isDeleted ? <MusicFeedPostDeletedPost /> : <Post post={subject} />)}
    </Thread>
  );
}

function Post({ post }: { post: MusicFeedPost }) {
  const isAdmin = useIsAdminRoleLevel();
  const isOwn = useActiveProfileId() === post.author.id;
  return (
    <PostBlock
      post={post}
      onPressRepost={isOwn ? undefined : openRepostSheet}
      onPressRepliesOverride={replyTo}
    >
      {isOwn || isAdmin ? (
        <PostOptionsButton post={post} />
      ) : (
        <MusicFeedPostAddFriendButton musicFeedPostAuthor={post.author} />
      )}
    </PostBlock>
  );
}
