import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { AvatarWithStatus } from '#/components/avatars/AvatarWithStatus';
import { useReachPerson } from '#/components/chats/useReachPerson';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { AVATAR_SIZE, FACTS, HEADER_GAP } from '#/components/profiles/profileMeasures';
import { ProfileStatisticsRow } from '#/components/profiles/ProfileStatisticsRow';
import { TagBase } from '#/components/tags/TagBase';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfileImage } from '#/navigation/navigateTo';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { Color } from '#/theme/Color';
import { getAge } from '#/transformers/formatting/moments';
import { formatHandle } from '#/transformers/formatting/names';
import type { PublicProfile } from '#/transformers/profile/types';
import { ProfileHeaderActionButtons } from './ProfileHeaderActionButtons';
import { ProfileHeaderArtistTags } from './ProfileHeaderArtistTags';
import { ProfileHeaderSkeleton } from './ProfileHeaderSkeleton';

const RING = 4;

interface Props extends Pick<PictureProps, 'isPrivateProfile' | 'statusMovement'> {
  /** Missing while it loads. */
  profile?: PublicProfile;
}

/** Who somebody is, at the top of their page. */
export function ProfileHeader({ profile, isPrivateProfile, statusMovement }: Props) {
  return (
    <View style={styles.header}>
      {profile ? (
        <>
          <Picture profile={profile} isPrivateProfile={isPrivateProfile} statusMovement={statusMovement} />
          <View style={styles.texts}>
            <OBText role="heading" variant="16BoldParagraph" align="center" numberOfLines={2}>
              {profile.name}
              {profile.isVerified && '\u00A0'}
              {profile.isVerified && <Icon name="verified" size={16} style={styles.seal} />}
            </OBText>
            {!!profile.description && <Description text={profile.description} />}
          </View>
          <View style={FACTS}>
            <Tags profile={profile} isPrivateProfile={isPrivateProfile} />
            <ProfileStatisticsRow profile={profile} />
          </View>
          <ProfileHeaderActionButtons profile={profile} isPrivateProfile={isPrivateProfile} />
        </>
      ) : (
        <ProfileHeaderSkeleton isPrivateProfile={isPrivateProfile} />
      )}
    </View>
  );
}

interface PartProps {
  profile: PublicProfile;
  isPrivateProfile: boolean;
}

function Tags({ profile, isPrivateProfile }: PartProps) {
  const { id, handle, birthday, city, joinedArtistChatChannels: channels } = profile;
  const hasArtists = !isPrivateProfile && channels.length > 0;
  if (!birthday && !city && !hasArtists) return null;
  return (
    <View style={[styles.tags, hasArtists && styles.wide]}>
      {(birthday || city) && <ProfileInfoTags birthday={birthday} city={city} />}
      {hasArtists && <ProfileHeaderArtistTags profileId={id} handle={handle} channels={channels} />}
    </View>
  );
}

const ProfileInfoTags = ({ birthday, city }: Pick<PublicProfile, 'birthday' | 'city'>) => (
  <View style={styles.infoTags}>
    {birthday && <TagBase isSmall label={String(getAge(birthday))} icon="🎂" />}
    {city && <TagBase isSmall label={city.name} icon={city.emoji} />}
  </View>
);

interface PictureProps extends PartProps {
  /** The status is gone before the bar with the handle covers it. */
  statusMovement: ComponentProps<typeof AvatarWithStatus>['statusMovement'];
}

function Picture({ profile, isPrivateProfile, statusMovement }: PictureProps) {
  const { t } = useLocalization();
  const { reach } = useReachPerson();
  const { id, handle, name, picture, pictures, avatarColourMix, personalStatus } = profile;
  const ownLabel = personalStatus?.displayText || t('editStatus.placeholder');

  const replyToStatus = () => {
    Analytics.trackEvent(AnalyticsEvent.STATUS_BUBBLE_PRESSED);
    const message = { id, handle, name, picture, avatarColourMix, personalStatus: personalStatus! };
    reach(id, () => openOverTabs('StatusMessageReply', message));
  };

  return (
    <View style={styles.ring}>
      <AvatarWithStatus
        size={AVATAR_SIZE}
        imageAvatarProps={{ src: picture }}
        letterAvatarProps={{ text: handle, avatarColourMix }}
        accessibilityLabel={t('profile.picture.accessibilityLabel', { handle: formatHandle(handle) })}
        onPress={
          picture ? () => navigateToProfileImage({ profileId: id, handle, images: pictures }) : undefined
        }
        statusMovement={statusMovement}
        statusLabel={isPrivateProfile ? ownLabel : personalStatus?.displayText}
        onPressStatusBox={isPrivateProfile ? () => openOverTabs('EditProfilePersonalStatus') : replyToStatus}
      />
      {pictures.length > 1 && (
        <View pointerEvents="none" style={styles.more}>
          <Icon name="multipleImages" size={16} />
        </View>
      )}
    </View>
  );
}

const FOLDED_LINES = 2;
/** Two lines may not hold more than this when letters are large or wide. */
const SURE_TO_FIT = 60;

function Description({ text }: { text: string }) {
  const [isOpen, setIsOpen] = useState(false);
  const canUnfold = text.includes('\n') || text.length > SURE_TO_FIT;
  const shown = (
    <OBText variant="12BoldParagraph" align="center" numberOfLines={isOpen ? undefined : FOLDED_LINES}>
      {text}
    </OBText>
  );
  if (!canUnfold) return shown;
  return (
    <PressableOpacity aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.description}>
      {shown}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: HEADER_GAP, paddingHorizontal: 16, paddingBottom: 8 },
  ring: {
    marginTop: -(AVATAR_SIZE / 2 + RING),
    marginBottom: -RING,
    padding: RING,
    borderRadius: AVATAR_SIZE / 2 + RING,
    backgroundColor: Color.BLACK_90_SOLID,
  },
  more: { position: 'absolute', right: 13 + RING, bottom: 12 + RING },
  texts: { alignItems: 'center', gap: 4, maxWidth: 320 },
  // On phones a view in a text always stands on the baseline.
  seal: { transform: [{ translateY: 2 }] },
  // In browsers a long word or address would widen it beyond the screen.
  description: { maxWidth: '100%' },
  tags: { gap: 8 },
  wide: { width: '100%' },
  infoTags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
});
