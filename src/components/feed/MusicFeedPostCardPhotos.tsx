import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { laterPart } from '#/platform/loading/laterPart';
import { Color } from '#/theme/Color';

export interface PhotoOverflow {
  left: number;
  right: number;
}

interface Props {
  photos: string[];
  /** How far the strip may run beyond the content, to the screen's edges. */
  horizontalOverflow?: PhotoOverflow;
}

const PictureGallery = laterPart(() => import('#/components/media/PictureGallery'));

export function MusicFeedPostCardPhotos({
  photos,
  horizontalOverflow: { left, right } = { left: 0, right: 0 },
}: Props) {
  const { t } = useLocalization();
  const strip = useRef<ScrollView>(null);
  const [openPlace, setOpenPlace] = useState<number | null>(null);
  // The list reuses this view for other posts, whose photos begin at their start.
  const first = photos[0];
  useEffect(() => strip.current?.scrollTo({ x: 0, animated: false }), [first]);

  const frames = photos.map((photo, place) => (
    <PressableOpacity
      key={photo}
      accessibilityLabel={t('labels.photoOf', { place: place + 1, count: photos.length })}
      onPress={() => setOpenPlace(place)}
      style={styles.frame}
    >
      <ObluneImage source={photo} optimizedSize="sm" style={styles.photo} />
    </PressableOpacity>
  ));
  return (
    <>
      {photos.length === 1 ? (
        frames
      ) : (
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={{ marginLeft: -left, marginRight: -right }}
          contentContainerStyle={[styles.strip, { paddingLeft: left, paddingRight: right }]}
        >
          {frames}
        </ScrollView>
      )}
      {openPlace !== null && (
        <PictureGallery pictures={photos} firstPlace={openPlace} onClose={() => setOpenPlace(null)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 1, gap: 8 },
  frame: { alignSelf: 'flex-start', borderRadius: 16 },
  photo: {
    width: 218,
    height: 244,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.GRAY,
  },
});
