import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFrame } from '#/platform/frame';
import { dispatchNativeCommand } from '#/platform/nativeCommand';
import { Color } from '#/theme/Color';
import { clamp } from '#/utils/clamp';

const WIDTH = calculateScaledSize(30);
const GAP = 4;
const STEP = WIDTH + GAP;
/** More than these don't fit, and can be scrolled. */
const FITTING = 5;

interface Props {
  images: string[];
  selectedIndex: number;
  select(index: number): void;
}

/** Thumbnails of the pictures, with the selected one in the middle. */
export function ImagePreviewList({ images, selectedIndex, select }: Props) {
  const { t } = useLocalization();
  const { width } = useFrame();
  const scroller = useRef<ScrollView>(null);
  const place = clamp(selectedIndex, 0, images.length - 1);
  useEffect(() => {
    dispatchNativeCommand(() => scroller.current?.scrollTo({ x: place * STEP, animated: true }));
  }, [place, images.length]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      scrollEnabled={images.length > FITTING}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={[styles.content, { paddingHorizontal: (width - WIDTH) / 2 }]}
    >
      {images.map((image, index) => (
        <PressableOpacity
          key={image}
          accessibilityLabel={t('profile.picture.place', { place: index + 1, count: images.length })}
          aria-pressed={index === place}
          hitSlop={{ top: 8, bottom: 8 }}
          onPress={() => select(index)}
          style={styles.preview}
        >
          <ObluneImage source={image} style={[styles.picture, index === place && styles.selected]} />
          {index === place && <View style={styles.dot} />}
        </PressableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, marginTop: 16 },
  content: { gap: GAP },
  preview: { alignItems: 'center', gap: 6 },
  picture: {
    width: WIDTH,
    height: WIDTH * 1.33,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Color.TRANSPARENT,
    backgroundColor: Color.WHITE_10,
  },
  selected: { borderColor: Color.WHITE_95_SOLID },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Color.WHITE },
});
