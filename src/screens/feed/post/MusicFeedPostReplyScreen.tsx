import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MentionText } from '#/components/chats/MentionText';
import { MusicFeedPostDeletedReply } from '#/components/feed/MusicFeedPostDeleted';
import { MusicFeedPostReplyReactionsRow } from '#/components/feed/MusicFeedPostReplyReactionsRow';
import { ReplyOptionsButton } from '#/components/feed/MusicFeedPostReplyItem';
import { Events } from '#/core/events/AppEventEmitter';
import { useGetMusicFeedPost } from '#/hooks/feed/useGetMusicFeedPost';
import { useGetMusicFeedPostReply } from '#/hooks/feed/useGetMusicFeedPostReply';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { navigateToProfile } from '#/navigation/navigateTo';
import { openOverTabs } from '#/navigation/openOverTabs';
import type { ScreenProps } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import type { MusicFeedPostReply } from '#/transformers/feed/types';
import { useKnownSoon } from '../useKnownSoon';
import { MusicFeedPostAddFriendButton } from './MusicFeedPostAddFriendButton';
import { AuthorRow, PostBlock, SubjectBlock, SubjectSkeleton } from './PostHeader';
import { Thread } from './Thread';
import { useReplies } from './useReplies';

/** A reply with the post that it answers above it, and the answers to it below. */
export function MusicFeedPostReplyScreen({ route }: ScreenProps<'MusicFeedPostReply'>) {
  const { feedPostId, feedPostReplyId, highlightedReplyId, numberOfReplies } = route.params;
  const reply = useGetMusicFeedPostReply(feedPostReplyId);
  const post = useGetMusicFeedPost(feedPostId);
  const replies = useReplies({ feedPostId, feedPostReplyId, highlightedReplyId });
  const list = useRef<FlashListRef<MusicFeedPostReply>>(null);
  const [postHeight, setPostHeight] = useState(0);
  const shownPost = post.data?.isDeleted ? undefined : post.data;
  const isPostKnown = useKnownSoon(!post.isLoading);
  const heightAbove = shownPost ? postHeight : 0;

  // Somebody who comes for one reply sees at once what it replies to.
  const hasScrolled = useRef(false);
  const offset = heightAbove + 12;
  const canScroll = replies.isHighlighting && heightAbove > 0 && reply.data !== undefined;
  useEffect(() => {
    if (!canScroll || hasScrolled.current) return;
    hasScrolled.current = true;
    list.current?.scrollToOffset({ offset, animated: false });
  }, [canScroll, offset]);

  const answer = () =>
    openOverTabs('AddMusicFeedPostReply', { feedPostId, type: 'replyToPostReply', feedPostReplyId });

  return (
    <Thread
      of={isPostKnown ? reply : { ...reply, data: undefined }}
      waiting={<SubjectSkeleton hidePlayer />}
      replies={replies}
      numberOfReplies={numberOfReplies}
      isLastLevel
      alsoRefreshed={post}
      createdEvent={Events.MUSIC_FEED_POST_REPLY_TO_REPLY_CREATED}
      onReply={answer}
      listRef={list}
      reach={replies.isHighlighting ? offset : 0}
    >
      {(subject) =>
        subject.isDeleted ? (
          <MusicFeedPostDeletedReply />
        ) : (
          <>
            {shownPost && (
              <View
                style={styles.post}
                onLayout={({ nativeEvent }) => setPostHeight(nativeEvent.layout.height)}
              >
                <PostBlock post={shownPost} onPressRepliesOverride={answer} />
              </View>
            )}
            <Reply reply={subject} />
          </>
        )
      }
    </Thread>
  );
}

function Reply({ reply }: { reply: MusicFeedPostReply }) {
  const isOwn = useActiveProfileId() === reply.author.id;
  return (
    <SubjectBlock>
      <AuthorRow author={reply.author} createdAt={reply.createdAt}>
        {isOwn ? (
          <ReplyOptionsButton reply={reply} />
        ) : (
          <MusicFeedPostAddFriendButton musicFeedPostAuthor={reply.author} />
        )}
      </AuthorRow>
      <MentionText
        variant="15RegularParagraph"
        text={reply.text}
        mentions={reply.mentions}
        onMentionPress={(profileId) => navigateToProfile({ profileId })}
      />
      <MusicFeedPostReplyReactionsRow reply={reply} replyEnabled={false} />
    </SubjectBlock>
  );
}

const styles = StyleSheet.create({
  post: { borderBottomWidth: 1, borderBottomColor: Color.WHITE_10 },
});
