import { StyleSheet, View } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { Artwork } from '#/components/images/Artwork';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import type { MusicFeedSong } from '#/transformers/feed/types';

interface Props {
  track: MusicFeedSong;
  onRemove(): void;
}

export function AttachedTrack({ track, onRemove }: Props) {
  const { t } = useLocalization();
  return (
    <View style={styles.row}>
      <Artwork uri={track.image} imageSize={30} radius={8} />
      <View style={styles.texts}>
        <OBText variant="11RegularTitle" numberOfLines={1}>
          {track.trackName}
        </OBText>
        <OBText variant="11RegularTitle" color={Color.WHITE_50} numberOfLines={1}>
          {track.artistName}
        </OBText>
      </View>
      <IconButton
        icon="closeCircle"
        color={Color.WHITE_50}
        accessibilityLabel={t('labels.removeTrack')}
        onPress={onRemove}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING_HORIZONTAL[10],
    paddingVertical: SPACING_VERTICAL[8],
    paddingLeft: SPACING_HORIZONTAL[8],
    paddingRight: SPACING_HORIZONTAL[12],
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_5,
  },
  texts: { flex: 1, gap: 2 },
});
