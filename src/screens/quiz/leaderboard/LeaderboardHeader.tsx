import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '#/components/images/Picture';
import { usePictureFailure } from '#/components/images/usePictureFailure';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { Color } from '#/theme/Color';
import { getTextHeight } from '#/theme/FontStyles';
import { HEADER_HEIGHT } from '#/theme/layout';
import { inkOn } from '../inkOn';
import { WorldCupEndingChip } from '../world-cup/WorldCupEndingChip';
import { LeaderboardRankingBox } from './LeaderboardRankingBox';

interface Props extends ComponentProps<typeof LeaderboardRankingBox> {
  avatarImage?: string | number;
  /** Missing until it is known how the person stands. */
  title?: string;
  isDarkMode: boolean;
  updateBoxHeight(height: number): void;
  gradientColors: readonly [string, string];
  isWorldCupActive: boolean;
}

/**
 * Whose leaderboard it is, and the person's own rank. During the event the row above the picture holds the
 * prizes' chip.
 */
export function LeaderboardHeader({
  avatarImage,
  title,
  isDarkMode,
  updateBoxHeight,
  gradientColors,
  isWorldCupActive,
  ...ranking
}: Props) {
  const { top } = useVerticalInsets();
  const { attempt, fail } = usePictureFailure(avatarImage);
  return (
    <LinearGradient
      colors={gradientColors}
      onLayout={({ nativeEvent }) => updateBoxHeight(nativeEvent.layout.height)}
      style={[styles.box, { paddingTop: top + (isWorldCupActive ? HEADER_HEIGHT : 8) }]}
    >
      <Picture
        key={attempt}
        onError={fail}
        source={avatarImage ?? null}
        accessibilityLabel=""
        style={styles.picture}
      />
      {title === undefined ? (
        <TitlePlaceholder isDarkMode={isDarkMode} />
      ) : (
        <OBText
          role="heading"
          variant="28ExtendedUltra"
          color={inkOn(isDarkMode)}
          align="center"
          numberOfLines={3}
        >
          {title}
        </OBText>
      )}
      {isWorldCupActive && <WorldCupEndingChip />}
      <LeaderboardRankingBox {...ranking} />
    </LinearGradient>
  );
}

/** As high as the two lines that nearly every title takes. */
const TitlePlaceholder = ({ isDarkMode }: { isDarkMode: boolean }) => (
  <View style={styles.title}>
    {[220, 180].map((width) => (
      <Skeleton
        key={width}
        width={width}
        height={24}
        style={{ backgroundColor: isDarkMode ? Color.WHITE_20 : Color.BLACK_10 }}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  title: { height: 2 * getTextHeight(28), alignItems: 'center', justifyContent: 'space-around' },
  picture: { width: 80, height: 80, borderRadius: 40, overflow: 'hidden', backgroundColor: Color.BLACK_10 },
});
