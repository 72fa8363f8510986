import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useAddFriend } from '#/hooks/friends/useAddFriend';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { transformFeedPostAuthorToDetailedFriend } from '#/transformers/friend/detailedFriend';

export const MUSIC_FEED_ITEM_AVATAR_SIZE = 44;

interface Props {
  item: MusicFeedPost;
  canSendFriendRequest: boolean;
}

/** The author's picture, which adds the author as a friend where that is possible. */
export function MusicFeedItemAvatar({ item: { author, hasSentFriendRequest }, canSendFriendRequest }: Props) {
  const { t } = useLocalization();
  const activeProfileId = useActiveProfileId();
  const { addFriend } = useAddFriend();
  const canAdd = canSendFriendRequest && author.friendshipStatus === null && author.id !== activeProfileId;
  const add = () =>
    addFriend({
      friend: transformFeedPostAuthorToDetailedFriend(author),
      source: 'music_feed',
      openNewFriendScreen: true,
      showSuccessToast: true,
    });
  return (
    // A button also where it does nothing: browsers would keep an element each time that a row's view changes its kind.
    <PressableOpacity
      accessibilityLabel={`${t('musicFeedPost.addFriendButtonLabel')} ${author.handle}`}
      aria-hidden={!canAdd}
      haptic="impactMedium"
      disabled={!canAdd}
      onPress={add}
      style={[styles.avatar, !canAdd && styles.inert]}
    >
      <Avatar
        size={MUSIC_FEED_ITEM_AVATAR_SIZE}
        imageAvatarProps={{ src: author.picture }}
        letterAvatarProps={{ text: author.handle, avatarColourMix: author.avatarColourMix }}
      />
      {(canAdd || hasSentFriendRequest) && (
        <View style={styles.badge}>{hasSentFriendRequest ? <View style={styles.tick} /> : <Plus />}</View>
      )}
    </PressableOpacity>
  );
}

const Plus = () => (
  <>
    <View style={styles.bar} />
    <View style={[styles.bar, styles.upright]} />
  </>
);

export const MusicFeedItemAvatarSkeleton = () => (
  <Skeleton width={MUSIC_FEED_ITEM_AVATAR_SIZE} height={MUSIC_FEED_ITEM_AVATAR_SIZE} radius="round" />
);

const styles = StyleSheet.create({
  avatar: { alignSelf: 'flex-start' },
  // A press is the row's.
  inert: { pointerEvents: 'none' },
  // Drawn with views: as pictures these would be the most expensive part of a scrolling row.
  badge: {
    position: 'absolute',
    right: 0,
    bottom: -6,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Color.BLACK_90_SOLID,
    borderRadius: 10,
    backgroundColor: Color.WHITE_95_SOLID,
  },
  bar: {
    position: 'absolute',
    width: 10,
    height: 1.5,
    borderRadius: 1,
    backgroundColor: Color.BLACK_90_SOLID,
  },
  upright: { transform: [{ rotate: '90deg' }] },
  tick: {
    width: 9,
    height: 5,
    marginTop: -2,
    borderLeftWidth: 1.5,
    borderBottomWidth: 1.5,
    borderColor: Color.BLACK_90_SOLID,
    transform: [{ rotate: '-45deg' }],
  },
});
