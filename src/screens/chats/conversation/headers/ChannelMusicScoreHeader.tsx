import { StyleSheet } from 'react-native';

import { MusicScoreChannelTags, MusicScoreLabel } from '#/components/chats/MusicScoreLabel';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useTopJoinedCommonChatChannels } from '#/hooks/chats/usePaginatedJoinedChatChannels';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetPublicProfile } from '#/hooks/profiles/useGetPublicProfile';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';

/** What the two have in common. */
export function ChannelMusicScoreHeader({ profileId }: { profileId?: number }) {
  const { t } = useLocalization();
  const { data: profile } = useGetPublicProfile({ profileId });
  const channels = useTopJoinedCommonChatChannels(profileId);
  if (!profileId || !profile?.hasMusicScore) return null;
  return (
    <PressableOpacity
      accessibilityLabel={t('labels.similar', { score: profile.formattedMusicScore ?? '' })}
      onPress={() => openInTab('MusicScore', { profileId })}
      style={styles.band}
    >
      <MusicScoreLabel formattedMusicScore={profile.formattedMusicScore} />
      <MusicScoreChannelTags chatChannels={channels.data} isLoading={channels.isLoading} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  band: { gap: 4, paddingHorizontal: 16, paddingVertical: 10, backgroundColor: Color.WHITE_10 },
});
