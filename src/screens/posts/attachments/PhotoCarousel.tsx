import { ScrollView, StyleSheet } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { SPACING_HORIZONTAL } from '#/theme/spacing';
import { MediaTile, WorkingOverlay } from './MediaTile';

interface Props {
  photos: string[];
  /** Another one is loading. */
  isUploading: boolean;
  removePhoto(photo: string): void;
}

export const PhotoCarousel = ({ photos, isUploading, removePhoto }: Props) => (
  <ScrollView
    horizontal
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.row}
  >
    {photos.map((photo) => (
      <MediaTile key={photo} removeLabel="Remove photo" onRemove={() => removePhoto(photo)}>
        <ObluneImage source={photo} optimizedSize="sm" accessibilityLabel="Photo" style={styles.photo} />
      </MediaTile>
    ))}
    {isUploading && (
      <MediaTile>
        <WorkingOverlay />
      </MediaTile>
    )}
  </ScrollView>
);

const EDGE = SPACING_HORIZONTAL[16];

const styles = StyleSheet.create({
  // Photos scroll out at the edge of the screen, not of the form.
  strip: { flexGrow: 0, marginHorizontal: -EDGE },
  row: { gap: SPACING_HORIZONTAL[8], paddingHorizontal: EDGE },
  photo: StyleSheet.absoluteFill,
});
