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

/** A track that goes with what is written. */
export const AttachedTrack = ({ track, onRemove }: Props) => (
  <View style={styles.row}>
    <TrackWithRemoval track={track} look={SMALL} onRemove={onRemove} />
  </View>
);

const SMALL = {
  artwork: { imageSize: 30, radius: 8 },
  title: '11RegularTitle',
  artist: '11RegularTitle',
  icon: 'closeCircle',
} as const;

export const LARGE = {
  artwork: { imageSize: 64 },
  title: '13BoldTitle',
  artist: '13RegularTitle',
  icon: 'closeX',
} as const;

interface TrackProps {
  track: MusicFeedSong;
  look: typeof SMALL | typeof LARGE;
  /** Without it the track stays. */
  onRemove?(): void;
}

/** What stands in the row of a track, for whoever draws the row. */
export function TrackWithRemoval({ track, look, onRemove }: TrackProps) {
  const { t } = useLocalization();
  return (
    <>
      <Artwork uri={track.image} {...look.artwork} />
      <View style={styles.texts}>
        <OBText variant={look.title} numberOfLines={1}>
          {track.trackName}
        </OBText>
        <OBText variant={look.artist} color={Color.WHITE_50} numberOfLines={1}>
          {track.artistName}
        </OBText>
      </View>
      {onRemove && (
        <IconButton
          icon={look.icon}
          haptic="selection"
          color={Color.WHITE_50}
          accessibilityLabel={`${t('common.remove')} ${track.trackName}`}
          onPress={onRemove}
        />
      )}
    </>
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
