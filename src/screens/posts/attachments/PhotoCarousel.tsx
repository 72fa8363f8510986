import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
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
  const strip = useRef<ScrollView>(null);
  const lastWidth = useRef(0);
  const rightEdge = useRef(0);
  const follow = (width: number) => {
    const hasGrown = isUploading && width > lastWidth.current;
    // Android leaves a strip that has become shorter behind its end.
    if (hasGrown || width < rightEdge.current) strip.current?.scrollToEnd();
    lastWidth.current = width;
  };
  return (
    <ScrollView
      ref={strip}
      horizontal
      onContentSizeChange={follow}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        rightEdge.current = contentOffset.x + layoutMeasurement.width;
      }}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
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
    </ScrollView>
  );
}

const EDGE = 16;

const styles = StyleSheet.create({
  // Photos scroll out at the edge of the screen, not of the form.
  strip: { flexGrow: 0, marginHorizontal: -EDGE },
  row: { gap: 8, paddingHorizontal: EDGE },
  photo: StyleSheet.absoluteFill,
});
