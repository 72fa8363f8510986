import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { LetterAvatar } from '#/components/avatars/LetterAvatar';
import { ChatChannelTag } from '#/components/chats/ChatChannelTag';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { Color } from '#/theme/Color';
import { HOME_CARD_GRADIENT } from '#/theme/homeCard';
import type { DetailedFriend } from '#/transformers/friend/types';

const WIDTH = calculateScaledSize(240);
const ASPECT = 1.458;
const SHOWN_ROOMS = 2;

export function NewFriendCard({ friend }: { friend: DetailedFriend }) {
  const { displayName, picture, age, location, chatChannels, avatarColourMix } = friend;
  const details = [age, location].filter(Boolean).join(', ');
  return (
    <View style={styles.card}>
      {picture ? (
        <ObluneImage source={picture} style={styles.picture} />
      ) : (
        <LetterAvatar
          size={WIDTH}
          text={displayName}
          avatarColourMix={avatarColourMix}
          style={[styles.picture, styles.letter]}
        />
      )}
      <LinearGradient {...HOME_CARD_GRADIENT} style={styles.details}>
        <OBText variant="20BoldParagraph" numberOfLines={2}>
          {displayName}
        </OBText>
        {!!details && <OBText numberOfLines={1}>{details}</OBText>}
        <View style={styles.rooms}>
          {chatChannels?.slice(0, SHOWN_ROOMS).map((room) => (
            <ChatChannelTag key={room.chatChannelExternalId} {...room} textMaxWidth={120} />
          ))}
        </View>
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  // Short screens leave less room for it.
  card: {
    flexShrink: 1,
    height: WIDTH * ASPECT,
    aspectRatio: 1 / ASPECT,
    borderRadius: 20,
    borderCurve: 'continuous',
    overflow: 'hidden',
    backgroundColor: Color.WHITE_10,
  },
  picture: StyleSheet.absoluteFill,
  letter: { width: 'auto', height: 'auto', borderRadius: 0 },
  details: { ...StyleSheet.absoluteFill, gap: 2, padding: 16 },
  rooms: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 6 },
});
