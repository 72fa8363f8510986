import { StyleSheet, View } from 'react-native';

import { IconFont } from '#/components/icons/IconFont';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { formatHandle } from '#/transformers/formatting/names';
import { ProfileChatChannelTags } from './ProfileChatChannelTags';

interface Props {
  channels: ChatChannel[];
  profileId: number;
  handle: string;
}

/** The artists in whose rooms somebody is; all together they lead to the whole list. */
export function ProfileHeaderArtistTags({ channels, profileId, handle }: Props) {
  const { t } = useLocalization();
  return (
    <PressableOpacity
      role="link"
      accessibilityLabel={t('profile.joinAristTags.accessibilityLabel', { handle: formatHandle(handle) })}
      accessibilityHint={t('profile.joinAristTags.accessibilityHint')}
      onPress={() => openInTab('JoinedArtistChatChannels', { profileId, handle })}
    >
      <ProfileChatChannelTags channels={channels} gap={4} justifyContent="center">
        <View style={styles.more}>
          <IconFont name="chevronRight" size={12} color={Color.WHITE_50} />
        </View>
      </ProfileChatChannelTags>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  more: {
    justifyContent: 'center',
    height: 22,
    paddingHorizontal: 10,
    borderRadius: 11,
    backgroundColor: Color.WHITE_5,
  },
});
