import { StyleSheet, View } from 'react-native';

import { IconFont } from '#/components/icons/IconFont';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { formatHandle } from '#/transformers/formatting/names';
import { ProfileChannelTag, SHOWN_CHANNELS } from './ProfileChannelTag';

interface Props {
  channels: ChatChannel[];
  profileId: number;
  handle: string;
}

/** The artists in whose rooms somebody is; all together they lead to the whole list. */
export function ProfileHeaderArtistTags({ channels, profileId, handle }: Props) {
  const { t } = useLocalization();
  const shown = channels.slice(0, SHOWN_CHANNELS);
  const last = shown.pop();
  return (
    <PressableOpacity
      role="link"
      accessibilityLabel={t('profile.joinAristTags.accessibilityLabel', { handle: formatHandle(handle) })}
      accessibilityHint={t('profile.joinAristTags.accessibilityHint')}
      onPress={() => openInTab('JoinedArtistChatChannels', { profileId, handle })}
      style={styles.tags}
    >
      {shown.map((channel) => (
        <ProfileChannelTag key={channel.chatChannelExternalId} channel={channel} />
      ))}
      {/* Keeps the arrow off a line of its own. */}
      <View style={styles.end}>
        {last && <ProfileChannelTag channel={last} />}
        <View style={styles.more}>
          <IconFont name="chevronRight" size={12} color={Color.WHITE_50} />
        </View>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
  end: { flexDirection: 'row', gap: 4 },
  more: {
    justifyContent: 'center',
    height: 22,
    paddingHorizontal: 10,
    borderRadius: 11,
    backgroundColor: Color.WHITE_5,
  },
});
