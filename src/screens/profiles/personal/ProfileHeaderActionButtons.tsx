import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { PillFace } from '#/components/buttons/PillFace';
import { SendPrivateChatChannelMessageButton } from '#/components/chats/SendPrivateChatChannelMessageButton';
import { useFriendActionSheet } from '#/hooks/friends/useFriendActionSheet';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useNavigateToEditProfile } from '#/hooks/profiles/useNavigateToEditProfile';
import { Color } from '#/theme/Color';
import { transformPublicProfileToProfileFriend } from '#/transformers/friend/profileFriend';
import type { PublicProfile } from '#/transformers/profile/types';
import { ProfileAddFriendButton } from './ProfileAddFriendButton';

interface Props {
  profile: PublicProfile;
  isPrivateProfile: boolean;
}

export const ProfileHeaderActionButtons = ({ profile, isPrivateProfile }: Props) =>
  isPrivateProfile ? <EditButton /> : <ButtonsOfOthers profile={profile} />;

function EditButton() {
  const { t } = useLocalization();
  const { onNavigateToEditProfile } = useNavigateToEditProfile();
  return (
    <ObluneMonoButton
      label={t('profile.editProfile')}
      colorVariant="secondary"
      haptic="contextClick"
      onPress={onNavigateToEditProfile}
    />
  );
}

function ButtonsOfOthers({ profile }: { profile: PublicProfile }) {
  const { t } = useLocalization();
  const openFriendSheet = useFriendActionSheet();
  const { id, name, handle, picture, avatarColourMix } = profile;
  const openSheet = () => openFriendSheet(transformPublicProfileToProfileFriend(profile));
  return (
    <View style={styles.row}>
      <ProfileAddFriendButton
        profile={profile}
        onMutualFriendPress={openSheet}
        onPendingFriendPress={openSheet}
      />
      <SendPrivateChatChannelMessageButton
        profileId={id}
        name={name || handle}
        picture={picture}
        avatarColourMix={avatarColourMix}
        loadingIndicator={
          <PillFace label="" leading={<ObluneActivityIndicator size="small" />} style={styles.pill} />
        }
      >
        <PillFace label={t('profile.header.message')} style={styles.pill} />
      </SendPrivateChatChannelMessageButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  pill: { height: 36, minWidth: 96, backgroundColor: Color.WHITE_10 },
});
