import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { StatusBox } from '#/components/avatars/StatusBox';
import { MusicScoreChannelTags, MusicScoreLabel } from '#/components/chats/MusicScoreLabel';
import { Grooves } from '#/components/effects/Grooves';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Turning } from '#/platform/transitions/Turning';
import { Color } from '#/theme/Color';
import { disc, MainStyles } from '#/theme/layout';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import type { HomeCard } from '#/transformers/home/types';
import type { PersonalStatus } from '#/transformers/profile/types';
import { getProfileColours } from '#/utils/profileColours';
import { MUSIC_MEET_CARD_AVATAR_SIZE as SIZE } from '../deck/homeCardLayout';
import { MusicMeetProfileCardContentFooter } from './MusicMeetProfileCardContentFooter';
import { ORBITS_SIZE, placeChannels, type PlacedOrbitAvatar } from './orbits';

interface Props extends Omit<MusicMeetProfileRevolvingAvatarsProps, 'scale'> {
  rewind?: () => void;
  musicScore: HomeCard['musicScore'];
}

export function MusicMeetProfileCardMain({ rewind, musicScore, ...avatars }: Props) {
  const [scale, setScale] = useState(1);
  return (
    <View style={MainStyles.fill}>
      {/* On a short screen the rooms would overlap the name and the score. */}
      <View
        onLayout={({ nativeEvent }) => setScale(Math.min(1, nativeEvent.layout.height / ORBITS_SIZE))}
        style={MainStyles.fillCenter}
      >
        <MusicMeetProfileRevolvingAvatars {...avatars} scale={scale} />
      </View>
      <MusicMeetProfileCardContentFooter rewind={rewind}>
        {musicScore && (
          <View style={styles.score}>
            <MusicScoreLabel formattedMusicScore={musicScore.formattedMusicScore} />
            <MusicScoreChannelTags chatChannels={musicScore.chatChannels} />
          </View>
        )}
      </MusicMeetProfileCardContentFooter>
    </View>
  );
}

interface MusicMeetProfileRevolvingAvatarsProps {
  mainImage: string | number;
  pictureLabel: string;
  hasMultipleImages?: boolean;
  chatChannels: ChatChannel[];
  personalStatus?: PersonalStatus;
  onPressStatusMessage?(): void;
  onPressMainImage(): void;
  isTurning: boolean;
  /** Below 1 on short screens; the status stays readable. */
  scale: number;
}

/** The person's picture, and around it the rooms where they talk. */
function MusicMeetProfileRevolvingAvatars({
  mainImage,
  pictureLabel,
  hasMultipleImages = false,
  chatChannels,
  personalStatus,
  onPressStatusMessage,
  onPressMainImage,
  isTurning,
  scale,
}: MusicMeetProfileRevolvingAvatarsProps) {
  const orbits = useOrbits(chatChannels);

  return (
    <View style={[styles.group, { transform: [{ scale }] }]}>
      <Grooves color={Color.WHITE} />
      <PressableOpacity accessibilityLabel={pictureLabel} haptic="selection" onPress={onPressMainImage}>
        {typeof mainImage === 'string' ? (
          <Avatar size={SIZE} imageAvatarProps={{ src: mainImage }} />
        ) : (
          <View style={styles.plain} />
        )}
        {hasMultipleImages && <Icon name="multipleImages" size={16} style={styles.several} />}
      </PressableOpacity>
      {orbits.length > 0 && (
        <Turning to={360} isPaused={!isTurning} pointerEvents="box-none" style={styles.orbits}>
          {orbits.map((orbit) => (
            <Turning key={orbit.angleOffset} to={-360} isPaused={!isTurning} style={placeOf(orbit)}>
              <OrbitAvatar {...orbit} />
            </Turning>
          ))}
        </Turning>
      )}
      {personalStatus && onPressStatusMessage && (
        <PressableOpacity
          accessibilityLabel={personalStatus.displayText}
          haptic="selection"
          onPress={onPressStatusMessage}
          style={[styles.status, { transform: [{ scale: 1 / scale }] }]}
        >
          <StatusBox statusLabel={personalStatus.displayText} />
        </PressableOpacity>
      )}
    </View>
  );
}

/** A refetch brings the same rooms in a new list, which is no reason to shuffle them. */
function useOrbits(channels: ChatChannel[]) {
  const rooms = channels.map((channel) => channel.chatChannelExternalId).join(' ');
  const [layout, setLayout] = useState(() => ({ rooms, orbits: placeChannels(channels) }));
  if (layout.rooms === rooms) return layout.orbits;
  const orbits = placeChannels(channels);
  setLayout({ rooms, orbits });
  return orbits;
}

const placeOf = ({ angleOffset, orbitRadius, size }: PlacedOrbitAvatar) => ({
  position: 'absolute' as const,
  left: SIZE / 2 + Math.cos(angleOffset) * orbitRadius - size / 2,
  top: SIZE / 2 + Math.sin(angleOffset) * orbitRadius - size / 2,
});

const OrbitAvatar = ({ artistProfileId, image, name, avatarColourMix, size }: PlacedOrbitAvatar) => (
  <PressableOpacity
    accessibilityLabel={name}
    haptic="selection"
    onPress={() => {
      if (artistProfileId !== undefined) navigateToProfile({ profileId: artistProfileId, isArtist: true });
    }}
  >
    <Avatar
      size={size}
      imageAvatarProps={{ src: image }}
      letterAvatarProps={{ text: name, avatarColourMix }}
    />
  </PressableOpacity>
);

const styles = StyleSheet.create({
  score: { gap: 8 },
  plain: { ...disc(SIZE), backgroundColor: getProfileColours(0).background },
  group: { width: SIZE, height: SIZE },
  orbits: { ...StyleSheet.absoluteFill },
  several: { position: 'absolute', right: '20%', bottom: '12%' },
  status: { position: 'absolute', top: 12, right: -24, transformOrigin: 'left bottom' },
});
