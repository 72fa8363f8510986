import { StyleSheet } from 'react-native';

import { useGetPublicProfileQuery } from '#/api/oblune/graphql/generated';
import { MusicScoreChannelTags, MusicScoreLabel } from '#/components/chats/MusicScoreLabel';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useTopJoinedCommonChatChannels } from '#/hooks/chats/usePaginatedJoinedChatChannels';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';
import { transformPublicProfile } from '#/transformers/profile/transformProfile';

/** What the two have in common. */
export function ChannelMusicScoreHeader({ profileId }: { profileId?: number }) {
  const { data } = useGetPublicProfileQuery({ profileId: profileId! }, { enabled: !!profileId });
  const channels = useTopJoinedCommonChatChannels(profileId);
  const profile = data?.publicProfile && transformPublicProfile(data.publicProfile);
  if (!profileId || !profile?.hasMusicScore) return null;
  return (
    <PressableOpacity
      accessibilityLabel={`${profile.formattedMusicScore} similar`}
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
