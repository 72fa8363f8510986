import { StyleSheet, View } from 'react-native';

import { MusicScoreChannelTags, MusicScoreLabel } from '#/components/chats/MusicScoreLabel';
import { IconFont } from '#/components/icons/IconFont';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { HEADER_GAP } from '#/components/profiles/profileMeasures';
import { useTopJoinedCommonChatChannels } from '#/hooks/chats/usePaginatedJoinedChatChannels';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';
import type { PublicProfile } from '#/transformers/profile/types';

interface Props {
  /** Missing while it loads. */
  profile?: Pick<PublicProfile, 'formattedMusicScore'>;
}

/** How alike the two tastes are, and which rooms both have joined. */
export function ProfileMusicScoreSection({ profile }: Props) {
  const { profileId } = useRouteProfileParams();
  const common = useTopJoinedCommonChatChannels(profileId);
  if (profile && !profile.formattedMusicScore) return null;
  // The profile that is still awaited moves what lies below as well: once is enough.
  const isLoading = !profile || common.isLoading;

  return (
    <PressableOpacity
      haptic="impactMedium"
      disabled={!profile}
      onPress={() => openInTab('MusicScore', { profileId })}
      style={styles.card}
    >
      <View style={styles.score}>
        <MusicScoreLabel formattedMusicScore={profile?.formattedMusicScore} isLoading={!profile} />
        {(isLoading || common.data.length > 0) && (
          <MusicScoreChannelTags chatChannels={common.data} isLoading={isLoading} />
        )}
      </View>
      <IconFont name="chevronRight" size={16} color={Color.WHITE_95_SOLID} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    marginTop: HEADER_GAP,
    marginHorizontal: 16,
    marginBottom: HEADER_GAP + 8,
    padding: 12,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_86_SOLID,
  },
  score: { flexShrink: 1, gap: 4 },
});
