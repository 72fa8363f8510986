import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { FollowButton } from '#/components/profiles/FollowButton';
import { ProfileStatisticsRow } from '#/components/profiles/ProfileStatisticsRow';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { formatHandle } from '#/transformers/formatting/names';
import type { PublicProfile } from '#/transformers/profile/types';
import { MEMBERS_PICTURE_SIZE, MembersHead, MembersHeadSkeleton } from './MembersHead';

/** The name, and both buttons. */
const PARTS = [
  [80, 20],
  [193, 36],
] as const;

const FOLLOW_INFO = { referrer_profile_id: 'none', follow_source: 'channel-members' } as const;

export const ChannelMemberProfileSkeleton = () => <MembersHeadSkeleton radius="round" parts={PARTS} />;

function ProfileButton({ profileId, isArtist = false }: { profileId: number; isArtist?: boolean }) {
  const { t } = useLocalization();
  return (
    <ObluneMonoButton
      colorVariant="secondary"
      haptic="selection"
      label={t('components.buttons.profile.label')}
      onPress={() => navigateToProfile({ profileId, isArtist })}
    />
  );
}

/** Whose room it is. */
export function ChannelMemberProfile({ profile }: { profile: PublicProfile }) {
  const { id, handle, picture, avatarColourMix, isArtist } = profile;
  const avatar = (
    <PressableOpacity
      haptic="selection"
      accessibilityLabel={handle}
      onPress={() => navigateToProfile({ profileId: id, isArtist: true })}
    >
      <Avatar
        size={MEMBERS_PICTURE_SIZE}
        imageAvatarProps={{ src: picture }}
        letterAvatarProps={{ text: handle, avatarColourMix }}
      />
    </PressableOpacity>
  );
  return (
    <MembersHead picture={avatar}>
      <OBText variant="16BoldParagraph">{formatHandle(handle)}</OBText>
      <ProfileStatisticsRow profile={profile} />
      <View style={styles.buttons}>
        <FollowButton followeeId={id} followeeHandle={handle} followInfo={FOLLOW_INFO} />
        <ProfileButton profileId={id} isArtist={isArtist} />
      </View>
    </MembersHead>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 8 } });
