import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Picture } from '#/components/images/Picture';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { getTextHeight } from '#/theme/FontStyles';
import { HEADER_HEIGHT } from '#/theme/layout';
import type { QuizLeaderboard, QuizResult } from '#/transformers/quiz/types';
import { inkOn } from '../inkOn';
import {
  RankingBoxBestRecordItem,
  RankingBoxCell,
  RankingBoxContainer,
  RankingBoxGlobalRankingItem,
} from '../landing/RankingBox';
import { WorldCupEndingChip } from '../world-cup/WorldCupEndingChip';

interface Props {
  avatarImage?: string | number;
  /** Missing until it is known how the person stands. */
  title?: string;
  isDarkMode: boolean;
  bestResultData: QuizResult | null;
  isBestResultLoading: boolean;
  updateBoxHeight(height: number): void;
  onJurisdictionRankingPress(): void;
  gradientColors: readonly [string, string];
  location?: QuizLeaderboard['location'];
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
  bestResultData,
  isBestResultLoading,
  updateBoxHeight,
  onJurisdictionRankingPress,
  gradientColors,
  location,
  isWorldCupActive,
}: Props) {
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const { ranking, formattedTime, scoreRatio } = bestResultData ?? {};
  const hasLocalRank = !isBestResultLoading && location?.emoji && location.isoCode && ranking?.jurisdiction;
  return (
    <LinearGradient
      colors={gradientColors}
      onLayout={({ nativeEvent }) => updateBoxHeight(nativeEvent.layout.height)}
      style={[styles.box, { paddingTop: top + (isWorldCupActive ? HEADER_HEIGHT : 8) }]}
    >
      <Picture source={avatarImage ?? null} contentFit="cover" accessibilityLabel="" style={styles.picture} />
      {title === undefined ? (
        <TitlePlaceholder isDarkMode={isDarkMode} />
      ) : (
        <OBText role="heading" variant="28ExtendedUltra" color={inkOn(isDarkMode)} align="center">
          {title}
        </OBText>
      )}
      {isWorldCupActive && <WorldCupEndingChip />}
      <RankingBoxContainer
        topItem={
          <RankingBoxBestRecordItem
            isLoading={isBestResultLoading}
            formattedTime={formattedTime}
            scoreRatio={scoreRatio}
          />
        }
        bottomLeftItem={
          <RankingBoxGlobalRankingItem
            isLoading={isBestResultLoading}
            rankingPercentile={ranking?.percentile}
            rankingGlobal={ranking?.global}
          />
        }
        bottomRightItem={
          hasLocalRank && (
            <RankingBoxCell
              caption={t('musicQuiz.bestResult.statistics.locationRanking', {
                emoji: location.emoji,
                isoCode: location.isoCode,
              })}
              onPress={onJurisdictionRankingPress}
            >
              <OBText variant="14BoldParagraph">
                {t('musicQuiz.bestResult.statistics.locationRankingNo', { number: ranking.jurisdiction! })}
              </OBText>
            </RankingBoxCell>
          )
        }
      />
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
