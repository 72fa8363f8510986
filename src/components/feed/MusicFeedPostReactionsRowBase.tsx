import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableOpacity, type PressableOpacityProps } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { getIsFeedPostOptimistic } from '#/transformers/feed/musicFeedPostType';
import type { MusicFeedPost, MusicFeedPostReply } from '#/transformers/feed/types';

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

interface ReactionProps extends Omit<PressableOpacityProps, 'children' | 'style'> {
  icon: IconName;
  color?: string;
  count?: string;
}

const REACTION_ICON_SIZE = 20;
const ROOM = 10;

const Reaction = ({ icon, color = Color.WHITE_80, count, ...props }: ReactionProps) => (
  <PressableOpacity haptic="impactMedium" hitSlop={0} {...props} style={styles.reaction}>
    <Icon name={icon} size={REACTION_ICON_SIZE} color={color} />
    {count !== undefined && (
      <OBText color={Color.WHITE_80} style={styles.count}>
        {count}
      </OBText>
    )}
  </PressableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingVertical: 2,
  },
  // Its room is what a finger may miss it by: a touch area would cost each row an element more.
  reaction: { flexDirection: 'row', alignItems: 'center', gap: 6, margin: -ROOM, padding: ROOM },
  count: { fontVariant: ['tabular-nums'] },
});
