import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { ObluneImage } from '#/components/images/ObluneImage';
import { ScreenWidth } from '#/hooks/layout/deviceSize';
import { ScrollLinked } from '#/platform/scroll-linked';
import { Color } from '#/theme/Color';
import { CoverShade } from '../CoverShade';
import type { CoverInputs } from '../ProfileFrame';
import { OVERLAY_SHOW_START_POINT } from '../ProfileScreenHeader';
import { COVERED_IMAGE_HEIGHT, MAX_IMAGE_SCALE_SCROLL_OFFSET_THRESHOLD } from './artistMeasures';

interface Props extends CoverInputs {
  picture?: string | null;
}

/**
 * Scrolls away at half the speed of the page. A pull first reveals what the header covers, and then enlarges
 * the picture.
 */
export function ArtistCover({ picture, scrollY, fadeOutOffset }: Props) {
  const pulled = useAnimatedStyle(() => ({
    transform: [
      {
        scale: interpolate(
          scrollY.get(),
          [-MAX_IMAGE_SCALE_SCROLL_OFFSET_THRESHOLD, -COVERED_IMAGE_HEIGHT],
          [1.3, 1],
          { extrapolateLeft: 'extend', extrapolateRight: 'clamp' },
        ),
      },
    ],
  }));
  return (
    <ScrollLinked
      scrollY={scrollY}
      at={[0, OVERLAY_SHOW_START_POINT, fadeOutOffset]}
      translateY={[0, -OVERLAY_SHOW_START_POINT / 2, -fadeOutOffset / 2]}
      opacity={[1, 1, 0]}
      style={styles.cover}
    >
      <Animated.View style={[styles.pulled, pulled]}>
        <ObluneImage source={picture} optimizedSize="xl" transition={300} style={styles.picture} />
        <CoverShade />
      </Animated.View>
    </ScrollLinked>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0 },
  // Makes it reach down to the header, however far that is pulled.
  pulled: { transformOrigin: 'top' },
  picture: { width: ScreenWidth, height: ScreenWidth, backgroundColor: Color.GRAY },
});
