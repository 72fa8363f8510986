import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import type { useSingleTap } from '#/hooks/state/useSingleTap';
import { navigateToMusicQuizSubject } from '#/navigation/navigateTo';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import { LOWER_ROW, UPPER_ROW } from './featuredSubjects';
import { Marquee } from './Marquee';
import { MUSIC_QUIZ_SCREEN_HORIZONTAL_PADDING } from './tabLayout';

const GAP = 8;
/** How far each picture lies over its neighbour. */
const OVERLAP = 20;

const ROWS = isSmallDevice() ? [[...UPPER_ROW, ...LOWER_ROW]] : [UPPER_ROW, LOWER_ROW];

/** The featured subjects drift by, the rows in opposite directions. */
export function FeaturedRows({ singleTap }: { singleTap: ReturnType<typeof useSingleTap> }) {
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
            renderItem={(subject) => (
              <PressableOpacity
                accessibilityLabel={subject.name}
                haptic="selection"
                onPress={() => singleTap(() => navigateToMusicQuizSubject(subject, 'push'))}
              >
                <ObluneImage
                  source={subject.picture}
                  transition={0}
                  style={{
                    width: size,
                    height: size,
                    borderRadius: size / 2,
                    backgroundColor: Color.BLACK_10,
                  }}
                />
              </PressableOpacity>
            )}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { flex: 1, gap: GAP } });
