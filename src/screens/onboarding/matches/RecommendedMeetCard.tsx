import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import { HOME_CARD_GRADIENT } from '#/theme/homeCard';
import type { SuggestedProfile, TaggedChatChannel } from '#/transformers/friend/types';

interface Props {
  card: SuggestedProfile;
  selected: boolean;
  toggleSelect(profileId: number): void;
}

const WIDTH = calculateScaledSize(200);
const ROOM_HEIGHT = 22;

export function RecommendedMeetCard({ card, selected, toggleSelect }: Props) {
  const { t } = useLocalization();
  const [city] = card.location?.split(',') ?? [];
  return (
    <PressableOpacity
      role="checkbox"
      aria-checked={selected}
      haptic="selection"
      hitSlop={0}
      accessibilityLabel={card.name}
      onPress={() => toggleSelect(card.profileId)}
      style={styles.card}
    >
      <View style={styles.panel}>
        <ObluneImage source={card.picture} style={styles.picture} />
        <LinearGradient {...HOME_CARD_GRADIENT} style={StyleSheet.absoluteFill} />
        <View>
          <OBText variant="18BoldTitle" color={Color.WHITE} numberOfLines={1}>
            {card.name}
          </OBText>
          <OBText variant="12RegularParagraph" color={Color.WHITE} numberOfLines={1}>
            {[card.age, city].filter(Boolean).join(', ')}
          </OBText>
        </View>
        <View style={styles.foot}>
          <View style={styles.score}>
            <OBText variant="24ExtendedUltra" color={Color.WHITE}>
              {card.formattedMusicScore}
            </OBText>
            <OBText color={Color.WHITE}>{t('onboarding.recommendedMeet.card.similar')}</OBText>
          </View>
          <View style={styles.rooms}>
            {card.chatChannels.map((room) => (
              <Room key={room.chatChannelExternalId} room={room} />
            ))}
          </View>
        </View>
      </View>
      <View style={[styles.radio, selected && styles.selected]}>
        {selected && <Icon name="tick" size={18} color={Color.BLACK_90_SOLID} />}
      </View>
    </PressableOpacity>
  );
}

const Room = ({ room }: { room: TaggedChatChannel }) => (
  <View style={[styles.room, { backgroundColor: room.tagColour }]}>
    <ObluneImage source={room.picture} style={styles.roomPicture} />
    <OBText variant="10BoldParagraph" color={Color.BLACK_90_SOLID} numberOfLines={1} style={styles.shrink}>
      {room.name}
    </OBText>
  </View>
);

const styles = StyleSheet.create({
  card: { width: WIDTH, alignItems: 'center', gap: 8 },
  panel: {
    width: WIDTH,
    aspectRatio: 0.74,
    justifyContent: 'space-between',
    padding: 12,
    overflow: 'hidden',
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  picture: { position: 'absolute', top: 0, left: 0, width: WIDTH, height: WIDTH / 0.74 },
  foot: { gap: 6 },
  score: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  // One line, and no room on it that would be cut off.
  rooms: { maxHeight: ROOM_HEIGHT, flexDirection: 'row', flexWrap: 'wrap', gap: 4, overflow: 'hidden' },
  room: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: ROOM_HEIGHT,
    paddingLeft: 3,
    paddingRight: 8,
    borderRadius: 11,
  },
  roomPicture: { width: 16, height: 16, borderRadius: 8 },
  shrink: { flexShrink: 1 },
  radio: { ...disc(32), borderWidth: 2, borderColor: Color.WHITE_20 },
  selected: { borderColor: Color.WHITE_95_SOLID, backgroundColor: Color.WHITE_95_SOLID },
});
