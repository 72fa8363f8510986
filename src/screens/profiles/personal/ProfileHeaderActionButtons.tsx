import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useFriendActionSheet } from '#/hooks/friends/useFriendActionSheet';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useNavigateToEditProfile } from '#/hooks/profiles/useNavigateToEditProfile';
import { transformPublicProfileToProfileFriend } from '#/transformers/friend/profileFriend';
import type { PublicProfile } from '#/transformers/profile/types';
import { MessagePill } from '../MessagePill';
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
  const openFriendSheet = useFriendActionSheet();
  const openSheet = () => openFriendSheet(transformPublicProfileToProfileFriend(profile));
  return (
    <View style={styles.row}>
      <ProfileAddFriendButton
        profile={profile}
        onMutualFriendPress={openSheet}
        onPendingFriendPress={openSheet}
      />
      <MessagePill profile={profile} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
