import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL } from '#/theme/spacing';
import type { MusicFeedSong } from '#/transformers/feed/types';
import { LARGE, TrackWithRemoval } from './AttachedTrack';

interface Props {
  track?: MusicFeedSong;
  /** Marks a place that may stay empty. */
  isDashed?: boolean;
  /** What the empty place asks for. */
  label: string;
  onPress(): void;
  onRemove?(): void;
}

/** The place of one track, which a press fills. */
export function PollTrackSlot({ track, isDashed = false, label, onPress, onRemove }: Props) {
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
      <TrackWithRemoval track={track} look={LARGE} onRemove={onRemove} />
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
  empty: {
    width: LARGE.artwork.imageSize,
    height: LARGE.artwork.imageSize,
    borderRadius: 4,
    backgroundColor: Color.BLACK_30,
  },
});
