import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';

interface Props {
  profileId?: number;
  hasMusicScore?: boolean;
  formattedMusicScore?: string;
}

/** How alike two tastes are. One's own profile has no score. */
export function MusicScoreSmallLabel({ profileId, hasMusicScore = true, formattedMusicScore }: Props) {
  const isOwn = useActiveProfileId() === profileId && profileId !== undefined;
  if (!formattedMusicScore || !hasMusicScore || isOwn) return null;
  return (
    <View style={styles.label}>
      <Icon name="clef" size={12} color={Color.WHITE_50} />
      <OBText variant="10ExtendedUltra" color={Color.WHITE_50} style={styles.score}>
        {formattedMusicScore}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  score: { fontVariant: ['tabular-nums'] },
});
