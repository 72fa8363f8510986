import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { ANIMATED_BUTTON_BOTTOM_SPACING, ANIMATED_BUTTON_HEIGHT } from '#/components/auth-form/formLayout';
import { Avatar } from '#/components/avatars/Avatar';
import { EdgeFade } from '#/components/effects/EdgeFade';
import { Icon } from '#/components/icons/Icon';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useRoomForKeyboard } from '#/hooks/inputs/useRoomForKeyboard';
import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { Read } from '#/hooks/query/useReadState';
import { KEEPS_FOCUS } from '#/platform/keyboard';
import { Color } from '#/theme/Color';
import { CONTENT_BOTTOM_GAP } from '#/theme/layout';
import type { PublicProfile } from '#/transformers/profile/types';

interface Props {
  profiles: Read<PublicProfile[]>;
  selectedProfileIds: ReadonlySet<number>;
  onPressArtist(profile: PublicProfile): void;
}

const AVATAR = calculateScaledSize(100);
const PLACEHOLDERS = 12;

export function ChatroomsList({ profiles, selectedProfileIds, onPressArtist }: Props) {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  const paddingBottom = bottom + ANIMATED_BUTTON_BOTTOM_SPACING + ANIMATED_BUTTON_HEIGHT + CONTENT_BOTTOM_GAP;
  const room = useRoomForKeyboard(0);
  return (
    <Animated.View style={[styles.list, room]}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingTop: 16, paddingBottom }}
      >
        <Loaded
          of={profiles}
          size="list"
          waiting={
            <View style={styles.grid}>
              {Array.from({ length: PLACEHOLDERS }, (_, place) => (
                <ProfileAvatarSkeleton key={place} />
              ))}
            </View>
          }
          empty={<Placeholder glyph="search" title={t('onboarding.chat.nobodyProposed')} />}
        >
          {(artists) => (
            <View style={styles.grid}>
              {artists.map((profile) => (
                <PressableProfileAvatar
                  key={profile.id}
                  profile={profile}
                  selected={selectedProfileIds.has(profile.id)}
                  onPress={() => onPressArtist(profile)}
                />
              ))}
            </View>
          )}
        </Loaded>
      </ScrollView>
      <EdgeFade edge="top" />
    </Animated.View>
  );
}

interface CellProps {
  profile: PublicProfile;
  selected: boolean;
  onPress(): void;
}

const PressableProfileAvatar = ({ profile, selected, onPress }: CellProps) => (
  <PressableOpacity
    {...KEEPS_FOCUS}
    haptic="selection"
    hitSlop={0}
    aria-pressed={selected}
    onPress={onPress}
    style={styles.cell}
  >
    <View>
      <Avatar
        size={AVATAR}
        imageAvatarProps={{ src: profile.picture, blurRadius: selected ? 20 : 0 }}
        letterAvatarProps={{ text: profile.name, avatarColourMix: profile.avatarColourMix }}
      />
      {selected && (
        <View style={styles.veil}>
          <Icon name="roundTick" size={40} color={Color.BLACK} />
        </View>
      )}
    </View>
    <OBText variant="12BoldParagraph" align="center" numberOfLines={2}>
      {profile.name}
    </OBText>
  </PressableOpacity>
);

const ProfileAvatarSkeleton = () => (
  <View style={styles.cell}>
    <Skeleton width={AVATAR} height={AVATAR} radius="round" />
    <Skeleton width="70%" height={20} />
  </View>
);

const styles = StyleSheet.create({
  // The fade lies in the gap above.
  list: { flex: 1, alignSelf: 'stretch', marginTop: -16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingHorizontal: 16 },
  cell: { width: '33.33%', alignItems: 'center', gap: 6 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: AVATAR / 2,
    backgroundColor: Color.WHITE_50,
  },
});
