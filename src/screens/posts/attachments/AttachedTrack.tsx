import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { IconButton } from '#/components/icons/IconButton';
import { Artwork } from '#/components/images/Artwork';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import type { MusicFeedSong } from '#/transformers/feed/types';

interface Props {
  track: MusicFeedSong;
  onRemove(): void;
}

export const AttachedTrack = ({ track, onRemove }: Props) => (
  <View style={styles.attached}>
    <Track track={track} look={SMALL} onRemove={onRemove} />
  </View>
);

interface SlotProps {
  track?: MusicFeedSong;
  /** Marks a place that may stay empty. */
  isDashed?: boolean;
  /** What the empty place asks for. */
  label: string;
  onPress(): void;
  onRemove?(): void;
}

/** The place of one track, which a press fills. */
export const PollTrackSlot = ({ track, isDashed = false, label, onPress, onRemove }: SlotProps) =>
  track ? (
    <View style={styles.slot}>
      <Track track={track} look={LARGE} onRemove={onRemove} />
    </View>
  ) : (
    <PressableOpacity
      haptic="selection"
      onPress={onPress}
      accessibilityLabel={label}
      style={[styles.slot, isDashed && styles.dashed]}
    >
      <View style={styles.empty}>
        <Icon name="music" size={24} color={Color.WHITE_50} />
      </View>
      <OBText variant="12BoldParagraph" color={Color.WHITE_50}>
        {label}
      </OBText>
    </PressableOpacity>
  );

const SMALL = {
  artwork: { imageSize: 30, radius: 8 },
  title: '11RegularTitle',
  artist: '11RegularTitle',
  icon: 'closeCircle',
} as const;

const LARGE = {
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

function Track({ track, look, onRemove }: TrackProps) {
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
  attached: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingLeft: 8,
    paddingRight: 12,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_5,
  },
  slot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    paddingRight: 16,
    borderWidth: 1,
    borderColor: Color.WHITE_20,
    borderRadius: 16,
    borderCurve: 'continuous',
  },
  dashed: { borderStyle: 'dashed' },
  empty: {
    width: LARGE.artwork.imageSize,
    height: LARGE.artwork.imageSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Color.WHITE_10,
  },
  texts: { flex: 1, gap: 2 },
});
