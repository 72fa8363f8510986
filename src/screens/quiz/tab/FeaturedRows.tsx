import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import type { useSingleTap } from '#/hooks/state/useSingleTap';
import { navigateToMusicQuizSubject } from '#/navigation/navigateTo';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import { LOWER_ROW, UPPER_ROW, type FeaturedSubject } from './featuredSubjects';
import { Marquee } from './Marquee';
import { MUSIC_QUIZ_SCREEN_HORIZONTAL_PADDING } from './tabLayout';

type SingleTap = ReturnType<typeof useSingleTap>;

const GAP = 8;
/** How far each picture lies over its neighbour. */
const OVERLAP = 20;

const ROWS = isSmallDevice() ? [[...UPPER_ROW, ...LOWER_ROW]] : [UPPER_ROW, LOWER_ROW];

export function FeaturedRows({ singleTap }: { singleTap: SingleTap }) {
  const { width } = useFrame();
  const [height, setHeight] = useState(0);
  const size = Math.max(0, (height - GAP * (ROWS.length - 1)) / ROWS.length);
  return (
    <View style={styles.rows} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {size > 0 &&
        ROWS.map((subjects, index) => (
          <Marquee
            key={index}
            data={subjects}
            itemWidth={size - OVERLAP}
            containerWidth={width - 2 * MUSIC_QUIZ_SCREEN_HORIZONTAL_PADDING}
            reverse={index === 1}
            renderItem={(artist) => <ArtistBubble artist={artist} size={size} singleTap={singleTap} />}
          />
        ))}
    </View>
  );
}

interface BubbleProps {
  artist: FeaturedSubject;
  size: number;
  singleTap: SingleTap;
}

const ArtistBubble = ({ artist, size, singleTap }: BubbleProps) => (
  <PressableOpacity
    accessibilityLabel={artist.name}
    haptic="selection"
    onPress={() => singleTap(() => navigateToMusicQuizSubject(artist, 'push'))}
  >
    <ObluneImage
      source={artist.picture}
      transition={0}
      style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: Color.BLACK_10 }}
    />
  </PressableOpacity>
);

const styles = StyleSheet.create({ rows: { flex: 1, gap: GAP } });
