import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { MusicFeedPostCard } from '#/components/feed/MusicFeedPostCard';
import { MusicFeedPostDeletedPost } from '#/components/feed/MusicFeedPostDeleted';
import { PostOptionsButton } from '#/components/feed/MusicFeedItem';
import { MusicFeedSingleHost } from '#/components/feed/MusicFeedSingleHost';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Events } from '#/core/events/AppEventEmitter';
import { useGetMusicFeedPost } from '#/hooks/feed/useGetMusicFeedPost';
import { useActiveProfileId, useIsAdminRoleLevel } from '#/hooks/user/useUser';
import { openOverTabs } from '#/navigation/openOverTabs';
import type { ScreenProps } from '#/navigation/routes';
import { openRepostSheet } from '#/services/feed/feedPostActions';
import { Color } from '#/theme/Color';
import type { MusicFeedPost, MusicFeedPostReply } from '#/transformers/feed/types';
import { useScrollToTopAfter } from '../useScrollToTopAfter';
import { MusicFeedPostAddFriendButton } from './MusicFeedPostAddFriendButton';
import { AuthorRow, SubjectBlock, SubjectSkeleton } from './PostHeader';
import { RepliesList, RepliesTitle } from './RepliesList';
import { RepliesFade, ReplyToMusicFeedPostButton, useReplyButtonRoom } from './ReplyToMusicFeedPostButton';
import { useReplies } from './useReplies';

const SCROLL_DELAY_MS = 200;
/** To the screen's edges. */
const PHOTO_OVERFLOW = { left: 16, right: 16 };

const replyTo = ({ feedPostId }: Pick<MusicFeedPost, 'feedPostId'>) =>
  openOverTabs('AddMusicFeedPostReply', { feedPostId, type: 'replyToPost' });

export function MusicFeedPostScreen({ navigation, route }: ScreenProps<'MusicFeedPost'>) {
  const { feedPostId, highlightedReplyId, numberOfReplies } = route.params;
  const { data: post, refetch, isRefreshing, refresh, ...query } = useGetMusicFeedPost(feedPostId);
  const replies = useReplies({ feedPostId, highlightedReplyId });
  const list = useRef<FlashListRef<MusicFeedPostReply>>(null);
  const paddingBottom = useReplyButtonRoom();
  useScrollToTopAfter(
    Events.MUSIC_FEED_POST_REPLY_CREATED,
    SCROLL_DELAY_MS,
    () => list.current?.scrollToOffset({ offset: 0, animated: true }),
    replies.showAll,
  );

  // A post that was only passed on has its likes and replies under its own id.
  const ownId = post?.feedPostId ?? feedPostId;
  useEffect(() => {
    if (ownId !== feedPostId) navigation.setParams({ feedPostId: ownId });
  }, [navigation, ownId, feedPostId]);

  if (!post && (query.isError || query.isPaused)) return <ErrorPlaceholder onRetry={refetch} />;
  const hasTitle = replies.data.length > 0 || replies.isLoading;
  const header = !post ? (
    <SubjectSkeleton />
  ) : post.isDeleted ? (
    <MusicFeedPostDeletedPost />
  ) : (
    <>
      <Post post={post} />
      {hasTitle && <RepliesTitle />}
    </>
  );
  return (
    <View style={styles.screen}>
      <RepliesList
        listRef={list}
        header={header}
        replies={replies}
        numberOfReplies={numberOfReplies}
        isRefreshing={isRefreshing || replies.isRefetching}
        onRefresh={() => {
          void refresh();
          void replies.refresh();
        }}
        paddingBottom={paddingBottom}
      />
      <RepliesFade />
      {post && !replies.isLoading && <ReplyToMusicFeedPostButton onPress={() => replyTo(post)} />}
    </View>
  );
}

function Post({ post }: { post: MusicFeedPost }) {
  const isAdmin = useIsAdminRoleLevel();
  const isOwn = useActiveProfileId() === post.author.id;
  return (
    <SubjectBlock>
      <AuthorRow author={post.author} createdAt={post.createdAt} collaborator={post.taggedArtists[0]}>
        {isOwn || isAdmin ? (
          <PostOptionsButton post={post} />
        ) : (
          <MusicFeedPostAddFriendButton musicFeedPostAuthor={post.author} musicFeedPostId={post.feedPostId} />
        )}
      </AuthorRow>
      <MusicFeedSingleHost itemKey={String(post.feedPostId)}>
        <MusicFeedPostCard
          item={post}
          isTextExpandable={false}
          photoHorizontalOverflow={PHOTO_OVERFLOW}
          onPressRepost={isOwn ? undefined : openRepostSheet}
          onPressRepliesOverride={replyTo}
        />
      </MusicFeedSingleHost>
    </SubjectBlock>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID } });
