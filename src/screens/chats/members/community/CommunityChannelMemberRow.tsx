import { StyleSheet, View } from 'react-native';

import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { FriendActionButton } from '#/components/friends/FriendActionButton';
import { IconButton } from '#/components/icons/IconButton';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import { formatHandle } from '#/transformers/formatting/names';
import { transformPublicProfileToProfileFriend } from '#/transformers/friend/profileFriend';
import type { PublicProfile } from '#/transformers/profile/types';
import type { CommunityChatChannelMember } from './useGetCommunityChatChannelMembers';

interface Props extends CommunityChatChannelMember {
  onPressMore(profile: PublicProfile): void;
}

export function CommunityChannelMemberRow({ profile, channelRole, onPressMore }: Props) {
  const { t } = useLocalization();
  const isOwn = useIsPrivateProfile(profile.id);
  return (
    <PressableListItem.Row>
      <AvatarWithDetails
        topText={formatHandle(profile.handle)}
        bottomText={profile.name}
        picture={profile.picture}
        avatarColourMix={profile.avatarColourMix}
      />
      <View style={styles.side}>
        {channelRole && (
          <OBText variant="12MonoButton" color={Color.WHITE_50}>
            {channelRole}
          </OBText>
        )}
        <FriendActionButton
          profileFriend={transformPublicProfileToProfileFriend(profile)}
          friendshipStatus={profile.friendshipStatus}
          source="chatroom_members"
        />
        {!isOwn && (
          <IconButton
            icon="profile3Dots"
            size={17}
            color={Color.WHITE_50}
            accessibilityLabel={t('labels.optionsFor', { name: profile.name })}
            onPress={() => onPressMore(profile)}
          />
        )}
      </View>
    </PressableListItem.Row>
  );
}

const styles = StyleSheet.create({ side: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
