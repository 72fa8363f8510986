import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { GoneAvatar } from '#/components/chats/GoneAvatar';
import { SendPrivateChatChannelMessageButton } from '#/components/chats/SendPrivateChatChannelMessageButton';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { OBText } from '#/components/text/OBText';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import { getTranslation } from '#/localization/translator';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { ChatMember } from '#/platform/chat/types';
import { Color } from '#/theme/Color';
import { isGone } from '#/transformers/chat-channel/chatUser';
import { formatGetStreamHandle } from '#/transformers/chat-channel/chatUserNames';
import { getProfileColourId } from '#/utils/profileColours';

export function ChannelMemberRow({ member: { user } }: { member: ChatMember }) {
  const profileId = Number(user?.profileId);
  const hasLeft = isGone(user);
  const handle = hasLeft ? getTranslation('badge.unavailable') : formatGetStreamHandle(user);
  const name = user?.displayName || user?.name;
  const isOwn = useIsPrivateProfile(profileId);
  const avatarColourMix = Number(user?.avatarColourMix) || undefined;
  return (
    <View style={styles.row}>
      <PressableHighlight
        aria-label={handle}
        disabled={!profileId}
        onPress={() => navigateToProfile({ profileId })}
        style={styles.person}
      >
        {hasLeft ? (
          <GoneAvatar size={48} />
        ) : (
          <Avatar
            size={48}
            imageAvatarProps={{ src: user?.image }}
            letterAvatarProps={{ text: handle, fontSize: 27, avatarColourMix: avatarColourMix ?? 1 }}
          />
        )}
        <View style={styles.texts}>
          <OBText variant="14BoldParagraph" numberOfLines={1}>
            {handle}
          </OBText>
          {!!name && (
            <OBText variant="12RegularParagraph" color={Color.WHITE_50} numberOfLines={1}>
              {name}
            </OBText>
          )}
        </View>
      </PressableHighlight>
      {!isOwn && !!profileId && (
        <SendPrivateChatChannelMessageButton
          profileId={profileId}
          name={name || handle}
          avatarColourMix={avatarColourMix ?? getProfileColourId(profileId)}
          shouldPopToTop
          style={styles.message}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  person: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  texts: { flex: 1, gap: 2 },
  message: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
});
