import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { Scrim } from '#/components/effects/Scrim';
import { OBText } from '#/components/text/OBText';
import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { ScrollLinked } from '#/platform/scroll-linked';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import type { ArtistProfilePage } from '#/transformers/profile/profilePage';
import type { HeaderInputs } from '../ProfileFrame';
import { OVERLAY_SHOW_START_POINT } from '../ProfileScreenHeader';
import { ARTIST_HEADER_IMAGE_HEIGHT, MAX_IMAGE_SCALE_SCROLL_OFFSET_THRESHOLD } from './artistMeasures';
import { ArtistProfileHeader } from './ArtistProfileHeader';

interface Props extends HeaderInputs {
  data?: ArtistProfilePage;
}

/** A window to the picture behind, with the name at its lower edge. */
export function ArtistProfilePagerHeader({
  data,
  isPrivateProfile,
  setMinimumHeight,
  scrollY,
  fadeOutOffset,
}: Props) {
  const { top } = useVerticalInsets();
  useEffect(() => setMinimumHeight(HEADER_HEIGHT + top), [setMinimumHeight, top]);

  const pulled = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.min(scrollY.get() + MAX_IMAGE_SCALE_SCROLL_OFFSET_THRESHOLD, 0) }],
  }));
  return (
    <View>
      <ScrollLinked
        scrollY={scrollY}
        at={[OVERLAY_SHOW_START_POINT, fadeOutOffset]}
        opacity={[1, 0]}
        style={styles.window}
      >
        {data && <Scrim />}
        <Animated.View style={pulled}>
          <OBText
            role="heading"
            variant="48BoldTitle"
            color={Color.WHITE}
            numberOfLines={2}
            style={styles.name}
          >
            {data?.name}
          </OBText>
        </Animated.View>
      </ScrollLinked>
      <ArtistProfileHeader profile={data} isPrivateProfile={isPrivateProfile} />
    </View>
  );
}

const styles = StyleSheet.create({
  window: { height: ARTIST_HEADER_IMAGE_HEIGHT, justifyContent: 'flex-end', paddingHorizontal: 16 },
  name: { maxWidth: calculateScaledSize(303), lineHeight: 48, letterSpacing: 0.16 },
});
