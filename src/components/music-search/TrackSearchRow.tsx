import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Artwork } from '#/components/images/Artwork';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { PreviewButton } from './PreviewButton';

interface Props {
  track: { trackName: string; artistName: string; image?: string | null };
  /** Its preview is playing. */
  isActive: boolean;
  onPress(): void;
  onPressPlay(): void;
  /** Stands behind the artist's name. */
  source?: ReactNode;
}

export const TrackSearchRow = ({ track, isActive, onPress, onPressPlay, source }: Props) => (
  <PressableListItem
    aria-label={`${track.trackName}, ${track.artistName}`}
    onPress={onPress}
    style={styles.row}
  >
    <Artwork uri={track.image} imageSize={48} />
    <View style={styles.texts}>
      <OBText variant="14BoldParagraph" numberOfLines={1}>
        {track.trackName}
      </OBText>
      <View style={styles.line}>
        <OBText variant="12RegularParagraph" color={Color.WHITE_50} numberOfLines={1} style={styles.artist}>
          {track.artistName}
        </OBText>
        {source}
      </View>
    </View>
    <PreviewButton isPlaying={isActive} onPress={onPressPlay} />
  </PressableListItem>
);

export const TrackSearchRowSkeleton = () => (
  <View style={[styles.row, styles.loading]}>
    <Skeleton width={48} height={48} radius={4} />
    <View style={styles.texts}>
      <Skeleton width="70%" height={14} radius={4} />
      <Skeleton width="50%" height={12} radius={4} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  loading: { paddingHorizontal: 16, paddingVertical: 6 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  artist: { flexShrink: 1 },
});
