import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { getIsFeedPostOptimistic } from '#/transformers/feed/musicFeedPostType';
import type { MusicFeedPost, MusicFeedPostReply } from '#/transformers/feed/types';
import { Reaction, REACTION_ICON_SIZE } from './Reaction';

const LONG_PRESS_MS = 200;

interface Props<Item> {
  item: Item;
  onLikeOrUnlike(): void;
  onLongPressLike(): void;
  onPressReply(): void;
  replyEnabled?: boolean;
  replyHidden?: boolean;
  /** Without it nothing can be reposted. */
  onPressRepost?(): void;
  onPressShare?(): void;
}

const isMusicFeedPost = (item: MusicFeedPost | MusicFeedPostReply): item is MusicFeedPost =>
  'repostCount' in item;

export function MusicFeedPostReactionsRowBase<Item extends MusicFeedPost | MusicFeedPostReply>({
  item,
  onLikeOrUnlike,
  onLongPressLike,
  onPressReply,
  replyEnabled = true,
  replyHidden = false,
  onPressRepost,
  onPressShare,
}: Props<Item>) {
  const { t } = useLocalization();
  const isUnsaved = getIsFeedPostOptimistic(item.feedPostId);
  const { isLiked, likeCount, replyCount } = item;
  return (
    <View style={styles.row}>
      <Reaction
        icon={isLiked ? 'heartFilled' : 'heart'}
        color={isLiked ? Color.PINK : undefined}
        count={likeCount === 0 ? undefined : item.formattedLikeCount}
        accessibilityLabel={t('labels.like', { count: likeCount })}
        aria-pressed={isLiked}
        disabled={isUnsaved}
        onPress={onLikeOrUnlike}
        delayLongPress={LONG_PRESS_MS}
        hapticLongPress="impactHeavy"
        onLongPress={onLongPressLike}
      />
      {!replyHidden && (
        <Reaction
          icon="chatBubble"
          count={replyCount === 0 ? undefined : item.formattedReplyCount}
          accessibilityLabel={t('labels.reply', { count: replyCount })}
          disabled={!replyEnabled || isUnsaved}
          onPress={onPressReply}
        />
      )}
      {onPressRepost && isMusicFeedPost(item) && (
        <MusicFeedPostRepostCounter
          numberOfReposts={item.repostCount}
          reposted={item.isReposted}
          formattedRepostCount={item.formattedRepostCount}
          onPress={onPressRepost}
        />
      )}
      {onPressShare && (
        <Reaction
          icon="sendMessage"
          accessibilityLabel={t('common.share')}
          disabled={isUnsaved}
          onPress={onPressShare}
        />
      )}
    </View>
  );
}

export const MusicFeedPostReactionsRowSkeleton = () => (
  <View style={styles.row}>
    {[0, 1, 2].map((place) => (
      <Skeleton key={place} width={REACTION_ICON_SIZE} height={REACTION_ICON_SIZE} radius="round" />
    ))}
  </View>
);

interface RepostCounterProps {
  numberOfReposts: number;
  reposted: boolean;
  formattedRepostCount: string;
  onPress(): void;
}

function MusicFeedPostRepostCounter({
  numberOfReposts,
  reposted,
  formattedRepostCount,
  onPress,
}: RepostCounterProps) {
  const { t } = useLocalization();
  return (
    <Reaction
      icon={reposted ? 'reposted' : 'repost'}
      count={numberOfReposts === 0 ? undefined : formattedRepostCount}
      accessibilityLabel={t('labels.repost', { count: numberOfReposts })}
      aria-pressed={reposted}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingVertical: 2,
  },
});
