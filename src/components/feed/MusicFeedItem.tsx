import { StyleSheet, View } from 'react-native';

import { FeedPostMainType } from '#/api/oblune/graphql/generated';
import { Icon } from '#/components/icons/Icon';
import { IconButton } from '#/components/icons/IconButton';
import { MusicScoreSmallLabel } from '#/components/tags/MusicScoreSmallLabel';
import { OBText } from '#/components/text/OBText';
import { useHandleOpenMusicFeedPostActionSheet } from '#/hooks/feed/useDeletionSheet';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUnderWay } from '#/hooks/query/useChange';
import { useActiveProfileId, useIsAdminRoleLevel } from '#/hooks/user/useUser';
import { openRepostSheet } from '#/services/feed/feedPostActions';
import { Color } from '#/theme/Color';
import { getIsFeedPostOptimistic } from '#/transformers/feed/musicFeedPostType';
import type { MusicFeedPost } from '#/transformers/feed/types';
import {
  MUSIC_FEED_ITEM_AVATAR_SIZE,
  MusicFeedItemAvatar,
  MusicFeedItemAvatarSkeleton,
} from './MusicFeedItemAvatar';
import { MusicFeedItemExplain } from './MusicFeedItemExplain';
import { MainTypeLabel, MusicFeedPostCard, MusicFeedPostCardSkeleton } from './MusicFeedPostCard';
import { MusicFeedPostCardHeader, MusicFeedPostCardHeaderSkeleton } from './MusicFeedPostCardHeader';
import { MusicFeedPostPressableContainer } from './MusicFeedPostPressableContainer';

const INSET = 12;
const GAP = 8;
const TO_CONTENT = MUSIC_FEED_ITEM_AVATAR_SIZE + GAP;
const PHOTO_OVERFLOW = { left: INSET + TO_CONTENT, right: INSET };

interface Props {
  item: MusicFeedPost;
  hideTrack?: boolean;
  /** Leaves out the label that says that this is a review. */
  hideMainType?: boolean;
  hideReactions?: boolean;
  hideDivider?: boolean;
  noPaddingTop?: boolean;
  /** Leads from the avatar to what stands below. */
  showVerticalDivider?: boolean;
  canSendFriendRequest?: boolean;
}

export function MusicFeedItem({
  item,
  hideTrack,
  hideMainType,
  hideReactions,
  hideDivider = false,
  noPaddingTop = false,
  showVerticalDivider = false,
  canSendFriendRequest = true,
}: Props) {
  const { t } = useLocalization();
  const isOwn = useActiveProfileId() === item.author.id;
  const { author, repost } = item;
  const repostedBy = repost && !repost.isQuotedRepost ? repost.repostedBy : undefined;
  return (
    <MusicFeedPostPressableContainer
      feedPostId={item.feedPostId}
      numberOfReplies={item.replyCount}
      style={[styles.row, hideDivider && styles.undivided, noPaddingTop && styles.atTop]}
    >
      {repostedBy && (
        <View style={styles.repostedBy}>
          <Icon name="repost" size={12} color={Color.WHITE_80} />
          <OBText variant="12BoldParagraph" color={Color.WHITE_80} numberOfLines={1} style={styles.shrink}>
            {t('musicFeedPost.repostedByLabel', { handle: repostedBy.handle })}
          </OBText>
        </View>
      )}
      {item.postType === FeedPostMainType.PRODUCT_UPDATE && (
        <View style={styles.update}>
          <MainTypeLabel type={item.postType} />
        </View>
      )}
      <View style={styles.main}>
        <MusicFeedItemAvatar item={item} canSendFriendRequest={canSendFriendRequest} />
        {showVerticalDivider && <View style={styles.thread} />}
        <View style={styles.content}>
          <View style={styles.header}>
            <MusicFeedPostCardHeader
              author={author}
              createdAt={item.createdAt}
              collaborator={item.taggedArtists[0]}
            />
            <View style={styles.right}>
              <MusicScoreSmallLabel
                profileId={author.id}
                hasMusicScore={author.hasMusicScore}
                formattedMusicScore={author.formattedMusicScore ?? undefined}
              />
              <OptionsButton post={item} isOwn={isOwn} />
            </View>
          </View>
          <MusicFeedPostCard
            item={item}
            hideTrack={hideTrack}
            hideMainType={hideMainType}
            hideReactions={hideReactions}
            photoHorizontalOverflow={PHOTO_OVERFLOW}
            onPressRepost={isOwn ? undefined : openRepostSheet}
          />
        </View>
      </View>
      {item.explain && <MusicFeedItemExplain explain={item.explain} />}
    </MusicFeedPostPressableContainer>
  );
}

function OptionsButton({ post, isOwn }: { post: MusicFeedPost; isOwn: boolean }) {
  const isAdmin = useIsAdminRoleLevel();
  if (getIsFeedPostOptimistic(post.feedPostId) || !(isOwn || isAdmin)) return null;
  return <PostOptionsButton post={post} />;
}

/** A component of its own, since few rows have one. */
export function PostOptionsButton({ post }: { post: MusicFeedPost }) {
  const { t } = useLocalization();
  const { handleOpenActionSheet } = useHandleOpenMusicFeedPostActionSheet();
  return (
    <IconButton
      icon="threeDots"
      size={16}
      color={Color.WHITE_50}
      isBusy={useUnderWay(`post ${post.feedPostId}`) !== undefined}
      accessibilityLabel={t('labels.postOptions')}
      onPress={() => handleOpenActionSheet(post)}
    />
  );
}

export const MusicFeedItemSkeleton = () => (
  <View style={styles.row}>
    <View style={styles.main}>
      <MusicFeedItemAvatarSkeleton />
      <View style={styles.content}>
        <MusicFeedPostCardHeaderSkeleton />
        <MusicFeedPostCardSkeleton />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    gap: 4,
    padding: INSET,
    borderBottomWidth: 1,
    borderBottomColor: Color.WHITE_5,
  },
  undivided: { borderBottomWidth: 0 },
  atTop: { paddingTop: 0 },
  repostedBy: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: 40 },
  shrink: { flexShrink: 1 },
  update: { paddingLeft: TO_CONTENT },
  main: { flexDirection: 'row', gap: GAP },
  content: { flex: 1, gap: 4 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: GAP },
  right: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  thread: {
    position: 'absolute',
    top: MUSIC_FEED_ITEM_AVATAR_SIZE + 12,
    bottom: 0,
    left: MUSIC_FEED_ITEM_AVATAR_SIZE / 2 - 1,
    width: 2,
    borderRadius: 1,
    backgroundColor: Color.WHITE_20,
  },
});
