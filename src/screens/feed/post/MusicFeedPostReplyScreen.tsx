import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MentionText } from '#/components/chats/MentionText';
import { MusicFeedPostCard } from '#/components/feed/MusicFeedPostCard';
import { MusicFeedPostDeletedReply } from '#/components/feed/MusicFeedPostDeleted';
import { MusicFeedPostReplyReactionsRow } from '#/components/feed/MusicFeedPostReplyReactionsRow';
import { ReplyOptionsButton } from '#/components/feed/MusicFeedPostReplyItem';
import { MusicFeedSingleHost } from '#/components/feed/MusicFeedSingleHost';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Events } from '#/core/events/AppEventEmitter';
import { useGetMusicFeedPost } from '#/hooks/feed/useGetMusicFeedPost';
import { useGetMusicFeedPostReply } from '#/hooks/feed/useGetMusicFeedPostReply';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { navigateToProfile } from '#/navigation/navigateTo';
import { openOverTabs } from '#/navigation/openOverTabs';
import type { ScreenProps } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import { SPACING_VERTICAL } from '#/theme/spacing';
import type { MusicFeedPost, MusicFeedPostReply } from '#/transformers/feed/types';
import { useScrollToTopAfter } from '../useScrollToTopAfter';
import { MusicFeedPostAddFriendButton } from './MusicFeedPostAddFriendButton';
import { AuthorRow, SubjectBlock, SubjectSkeleton } from './PostHeader';
import { RepliesList, RepliesTitle } from './RepliesList';
import { RepliesFade, ReplyToMusicFeedPostButton, useReplyButtonRoom } from './ReplyToMusicFeedPostButton';
import { useReplies } from './useReplies';

const SCROLL_DELAY_MS = 200;

/** A reply with the post that it answers above it, and the answers to it below. */
export function MusicFeedPostReplyScreen({ route }: ScreenProps<'MusicFeedPostReply'>) {
  const { feedPostId, feedPostReplyId, highlightedReplyId, numberOfReplies } = route.params;
  const reply = useGetMusicFeedPostReply(feedPostReplyId);
  const post = useGetMusicFeedPost(feedPostId);
  const replies = useReplies({ feedPostId, feedPostReplyId, highlightedReplyId });
  const list = useRef<FlashListRef<MusicFeedPostReply>>(null);
  const buttonRoom = useReplyButtonRoom();
  const [postHeight, setPostHeight] = useState(0);
  const shownPost = post.data?.isDeleted ? undefined : post.data;
  const heightAbove = shownPost ? postHeight : 0;
  useScrollToTopAfter(
    Events.MUSIC_FEED_POST_REPLY_TO_REPLY_CREATED,
    SCROLL_DELAY_MS,
    () => list.current?.scrollToOffset({ offset: 0, animated: true }),
    replies.showAll,
  );

  // Somebody who comes for one reply sees at once what it replies to.
  const hasScrolled = useRef(false);
  const offset = heightAbove + SPACING_VERTICAL[12];
  const canScroll = replies.isHighlighting && heightAbove > 0 && reply.data !== undefined;
  useEffect(() => {
    if (!canScroll || hasScrolled.current) return;
    hasScrolled.current = true;
    list.current?.scrollToOffset({ offset, animated: false });
  }, [canScroll, offset]);

  const answer = () =>
    openOverTabs('AddMusicFeedPostReply', { feedPostId, type: 'replyToPostReply', feedPostReplyId });

  if (!reply.data && (reply.isError || reply.isPaused)) return <ErrorPlaceholder onRetry={reply.refetch} />;
  const header = !reply.data ? (
    <SubjectSkeleton hidePlayer />
  ) : reply.data.isDeleted ? (
    <MusicFeedPostDeletedReply />
  ) : (
    <>
      {shownPost && (
        <View style={styles.post} onLayout={({ nativeEvent }) => setPostHeight(nativeEvent.layout.height)}>
          <ParentPost post={shownPost} onReply={answer} />
        </View>
      )}
      <Reply reply={reply.data} />
      {replies.data.length > 0 && <RepliesTitle />}
    </>
  );
  return (
    <View style={styles.screen}>
      <RepliesList
        listRef={list}
        header={header}
        replies={replies}
        numberOfReplies={numberOfReplies}
        isThread
        isRefreshing={reply.isRefreshing || replies.isRefetching || post.isRefreshing}
        onRefresh={() => {
          void post.refresh();
          void reply.refresh();
          void replies.refresh();
        }}
        // Lets even a short thread scroll past the post.
        paddingBottom={buttonRoom + (replies.isHighlighting ? offset : 0)}
      />
      <RepliesFade />
      {reply.data && !replies.isLoading && <ReplyToMusicFeedPostButton onPress={answer} />}
    </View>
  );
}

const ParentPost = ({ post, onReply }: { post: MusicFeedPost; onReply(): void }) => (
  <SubjectBlock>
    <AuthorRow author={post.author} createdAt={post.createdAt} collaborator={post.taggedArtists[0]} />
    <MusicFeedSingleHost itemKey={String(post.feedPostId)}>
      <MusicFeedPostCard item={post} isTextExpandable={false} onPressRepliesOverride={onReply} />
    </MusicFeedSingleHost>
  </SubjectBlock>
);

function Reply({ reply }: { reply: MusicFeedPostReply }) {
  const isOwn = useActiveProfileId() === reply.author.id;
  return (
    <SubjectBlock>
      <AuthorRow author={reply.author} createdAt={reply.createdAt}>
        {isOwn ? (
          <ReplyOptionsButton reply={reply} />
        ) : (
          <MusicFeedPostAddFriendButton
            musicFeedPostAuthor={reply.author}
            musicFeedPostReplyId={reply.feedPostReplyId}
          />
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
  screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  post: { borderBottomWidth: 1, borderBottomColor: Color.WHITE_10 },
});
