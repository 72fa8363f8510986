import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useHandleOpenMusicFeedPostReplyActionSheet } from '#/hooks/feed/useDeletionSheet';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUnderWay } from '#/hooks/query/useChange';
import { useActiveProfileId, useIsAdminRoleLevel } from '#/hooks/user/useUser';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';
import type { MusicFeedPostReply } from '#/transformers/feed/types';
import { MusicFeedPostCardHeader, MusicFeedPostCardHeaderSkeleton } from './MusicFeedPostCardHeader';
import {
  MusicFeedPostCardPressableAvatar,
  MusicFeedPostCardPressableAvatarSkeleton,
} from './MusicFeedPostCardPressableAvatar';
import { MusicFeedPostCardText } from './MusicFeedPostCardText';
import { MusicFeedPostDeletedReply } from './MusicFeedPostDeleted';
import { MusicFeedPostReactionsRowSkeleton } from './MusicFeedPostReactionsRowBase';
import { MusicFeedPostReplyReactionsRow } from './MusicFeedPostReplyReactionsRow';

const AVATAR_SIZE = 44;

interface Props {
  postReply: MusicFeedPostReply;
  replyHidden?: boolean;
  navigationDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function MusicFeedPostReplyItem({ postReply, replyHidden, navigationDisabled = false, style }: Props) {
  const isOwn = useActiveProfileId() === postReply.author.id;
  const isAdmin = useIsAdminRoleLevel();
  if (postReply.isDeleted) return <MusicFeedPostDeletedReply />;
  const { feedPostId, feedPostReplyId, replyCount, author } = postReply;
  const content = (
    <>
      <MusicFeedPostCardPressableAvatar author={author} size={AVATAR_SIZE} />
      <View style={styles.content}>
        <View style={styles.header}>
          <MusicFeedPostCardHeader author={author} createdAt={postReply.createdAt} />
          {(isOwn || isAdmin) && <ReplyOptionsButton reply={postReply} />}
        </View>
        <MusicFeedPostCardText text={postReply.text} mentions={postReply.mentions} />
        <View style={styles.reactions}>
          <MusicFeedPostReplyReactionsRow reply={postReply} replyHidden={replyHidden} />
        </View>
      </View>
    </>
  );
  if (navigationDisabled) return <View style={[styles.row, style]}>{content}</View>;
  return (
    <PressableHighlight
      role="link"
      onPress={() =>
        openInTab('MusicFeedPostReply', { feedPostId, feedPostReplyId, numberOfReplies: replyCount })
      }
      style={[styles.row, style]}
    >
      {content}
    </PressableHighlight>
  );
}

export function ReplyOptionsButton({ reply }: { reply: MusicFeedPostReply }) {
  const { t } = useLocalization();
  const { handleOpenActionSheet } = useHandleOpenMusicFeedPostReplyActionSheet();
  return (
    <IconButton
      icon="threeDots"
      size={16}
      color={Color.WHITE_50}
      isBusy={useUnderWay(`reply ${reply.feedPostReplyId}`) !== undefined}
      accessibilityLabel={t('labels.replyOptions')}
      onPress={() => handleOpenActionSheet(reply)}
    />
  );
}

export const MusicFeedPostReplyItemSkeleton = () => (
  <View style={styles.row}>
    <MusicFeedPostCardPressableAvatarSkeleton size={AVATAR_SIZE} />
    <View style={styles.content}>
      <MusicFeedPostCardHeaderSkeleton />
      <Skeleton height={14} radius={4} />
      <View style={styles.reactions}>
        <MusicFeedPostReactionsRowSkeleton />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  content: { flex: 1, gap: 4 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  reactions: { marginTop: 4 },
});
