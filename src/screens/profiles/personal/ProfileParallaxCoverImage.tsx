import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { ObluneImage } from '#/components/images/ObluneImage';
import { PROFILE_COVER_IMAGE_HEIGHT } from '#/components/profiles/profileMeasures';
import { useFrame } from '#/platform/frame';
import { ScrollLinked } from '#/platform/scroll-linked';
import { Color } from '#/theme/Color';
import { CoverShade } from '../CoverShade';

const FADE = 24;

interface Props {
  scrollOffset: SharedValue<number>;
  /** Missing while the profile loads. */
  imageSource?: string | number;
  /** Where it has gone. */
  fadeOutOffset: number;
}

/**
 * Scrolls away at half the speed of the page, and grows with the space above the header when the page is
 * pulled.
 */
export function ProfileParallaxCoverImage({ scrollOffset, imageSource, fadeOutOffset }: Props) {
  const { width } = useFrame();
  const fadeStart = Math.max(fadeOutOffset - FADE, 0);
  const pulled = useAnimatedStyle(() => {
    const pull = Math.max(-scrollOffset.get(), 0);
    return { transform: [{ translateY: -pull / 2 }, { scale: 1 + pull / PROFILE_COVER_IMAGE_HEIGHT }] };
  });
  return (
    <ScrollLinked
      scrollY={scrollOffset}
      at={[0, fadeStart, fadeOutOffset]}
      translateY={[0, fadeStart / 2, fadeOutOffset / 2]}
      opacity={[1, 1, 0]}
    >
      <Animated.View style={pulled}>
        <ObluneImage
          source={imageSource}
          optimizedSize="xl"
          transition={300}
          style={{ width, height: PROFILE_COVER_IMAGE_HEIGHT, backgroundColor: Color.WHITE_10_SOLID }}
        />
        <CoverShade />
      </Animated.View>
    </ScrollLinked>
  );
}
