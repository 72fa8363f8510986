import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { Scrim } from '#/components/effects/Scrim';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { Color } from '#/theme/Color';
import type { DetailedFriend } from '#/transformers/friend/types';
import { useOpenConversation } from './useOpenConversation';

export const TOP_FRIEND_CARD_WIDTH = calculateScaledSize(100);
export const TOP_FRIEND_CARD_HEIGHT = TOP_FRIEND_CARD_WIDTH * 1.4;
const RADIUS = 20;

/** A friend as a small picture; a tap opens the conversation. */
export function TopFriendCard({ friend }: { friend: DetailedFriend }) {
  const { isOpening, open } = useOpenConversation(friend);
  const { displayName, picture, avatarColourMix, isOnline } = friend;

  return (
    <PressableOpacity
      accessibilityLabel={displayName}
      haptic="selection"
      aria-busy={isOpening}
      disabled={isOpening}
      onPress={open}
      style={styles.card}
    >
      <Avatar
        size={TOP_FRIEND_CARD_HEIGHT}
        imageAvatarProps={{ src: picture, style: styles.picture }}
        letterAvatarProps={{
          text: displayName,
          fontSize: TOP_FRIEND_CARD_WIDTH * 0.45,
          avatarColourMix,
          style: styles.picture,
        }}
      />
      <Scrim />
      <View style={styles.name}>
        <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.shrink}>
          {displayName}
        </OBText>
        {isOnline && <Icon name="greenDot" size={8} />}
      </View>
      {isOpening && (
        <View style={styles.cover}>
          <ObluneActivityIndicator size="small" />
        </View>
      )}
    </PressableOpacity>
  );
}

export const TopFriendCardSkeleton = () => (
  <Skeleton width={TOP_FRIEND_CARD_WIDTH} height={TOP_FRIEND_CARD_HEIGHT} radius={RADIUS} />
);

const styles = StyleSheet.create({
  card: {
    width: TOP_FRIEND_CARD_WIDTH,
    height: TOP_FRIEND_CARD_HEIGHT,
    borderRadius: RADIUS,
    borderCurve: 'continuous',
    overflow: 'hidden',
    backgroundColor: Color.GRAY,
  },
  picture: { width: TOP_FRIEND_CARD_WIDTH, borderRadius: 0 },
  name: {
    position: 'absolute',
    left: 10,
    right: 10,
    bottom: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  shrink: { flexShrink: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.BLACK_60,
  },
});
