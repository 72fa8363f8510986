import { StyleSheet } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { Strip } from '#/components/lists/Strip';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { MediaTile, WorkingOverlay } from './MediaTile';

interface Props {
  photos: string[];
  /** Another one is loading. */
  isUploading: boolean;
  removePhoto(photo: string): void;
}

export function PhotoCarousel({ photos, isUploading, removePhoto }: Props) {
  const { t } = useLocalization();
  return (
    <Strip showsAdded style={styles.strip} contentContainerStyle={styles.row}>
      {photos.map((photo) => (
        <MediaTile key={photo} removeLabel={t('labels.removePhoto')} onRemove={() => removePhoto(photo)}>
          <ObluneImage
            source={photo}
            optimizedSize="sm"
            accessibilityLabel={t('labels.photo')}
            style={styles.photo}
          />
        </MediaTile>
      ))}
      {isUploading && (
        <MediaTile>
          <WorkingOverlay />
        </MediaTile>
      )}
    </Strip>
  );
}

const EDGE = 16;

const styles = StyleSheet.create({
  // Photos scroll out at the edge of the screen, not of the form.
  strip: { flexGrow: 0, marginHorizontal: -EDGE },
  row: { gap: 8, paddingHorizontal: EDGE },
  photo: StyleSheet.absoluteFill,
});
