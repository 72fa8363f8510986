import { StyleSheet, View } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { Artwork } from '#/components/images/Artwork';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL } from '#/theme/spacing';
import type { MusicFeedSong } from '#/transformers/feed/types';

interface Props {
  track?: MusicFeedSong;
  /** Marks a place that may stay empty. */
  isDashed?: boolean;
  /** What the empty place asks for. */
  label: string;
  onPress(): void;
  onRemove?(): void;
}

const ARTWORK_SIZE = 64;

/** The place of one track, which a press fills. */
export function PollTrackSlot({ track, isDashed = false, label, onPress, onRemove }: Props) {
  const { t } = useLocalization();
  if (!track) {
    return (
      <PressableOpacity
        haptic="selection"
        onPress={onPress}
        accessibilityLabel={label}
        style={[styles.slot, isDashed && styles.dashed]}
      >
        <View style={styles.empty} />
        <OBText variant="12BoldParagraph" color={Color.WHITE_50}>
          {label}
        </OBText>
      </PressableOpacity>
    );
  }
  return (
    <View style={styles.slot}>
      <Artwork uri={track.image} imageSize={ARTWORK_SIZE} />
      <View style={styles.texts}>
        <OBText variant="13BoldTitle" numberOfLines={1}>
          {track.trackName}
        </OBText>
        <OBText variant="13RegularTitle" color={Color.WHITE_50} numberOfLines={1}>
          {track.artistName}
        </OBText>
      </View>
      {onRemove && (
        <IconButton
          icon="closeX"
          haptic="selection"
          color={Color.WHITE_50}
          accessibilityLabel={`${t('common.remove')} ${track.trackName}`}
          onPress={onRemove}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING_HORIZONTAL[12],
    padding: SPACING_HORIZONTAL[8],
    paddingRight: SPACING_HORIZONTAL[16],
    borderWidth: 1,
    borderColor: Color.WHITE_20,
    borderRadius: 16,
    borderCurve: 'continuous',
  },
  dashed: { borderStyle: 'dashed' },
  empty: { width: ARTWORK_SIZE, height: ARTWORK_SIZE, borderRadius: 4, backgroundColor: Color.BLACK_30 },
  texts: { flex: 1, gap: 2 },
});
