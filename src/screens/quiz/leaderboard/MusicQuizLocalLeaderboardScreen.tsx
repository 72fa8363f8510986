import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import type { QuizScreenProps } from '../quizRoutes';
import { useStatusBarInk } from '../useStatusBarInk';
import { useIsWorldCupQuizActive } from '../world-cup/useIsWorldCupQuizActive';
import { WorldCupSeePrizesChip } from '../world-cup/WorldCupSeePrizesChip';
import { LeaderboardFooter } from './LeaderboardFooter';
import {
  getOwnRowColour,
  LEADERBOARD_HORIZONTAL_PADDING,
  LeaderboardUtils,
  roomBelowRows,
} from './leaderboardLayout';
import { LocalLeaderboardNavigationHeader } from './LeaderboardNavigationHeader';
import { LeaderboardTable } from './LeaderboardTable';
import { LeaderboardFixedEntryItem } from './OwnRows';
import { useLocalLeaderboardScreen } from './useLocalLeaderboardScreen';

const toNumber = (rank?: string) => (rank ? Number(rank.replaceAll(',', '')) : undefined);

/** The best players of the person's own region. */
export function MusicQuizLocalLeaderboardScreen(props: QuizScreenProps<'LocalLeaderboard'>) {
  const { route, navigation } = props;
  const { subject, gradientColors, isDarkMode, jurisdictionBestResult: best, locationIsoCode } = route.params;
  const { top, bottom } = useVerticalInsets();
  const { leaderboard, isLeaderboardLoading, isUserOnLeaderboard, ...screen } =
    useLocalLeaderboardScreen(props);
  const isWorldCupActive = useIsWorldCupQuizActive(subject.quizSubjectKey);
  const ownRowColour = getOwnRowColour(isDarkMode, gradientColors);
  useStatusBarInk(isDarkMode);
  const rank = toNumber(best?.ranking.jurisdiction);

  return (
    <View style={styles.screen}>
      <LocalLeaderboardNavigationHeader
        artistName={subject.name}
        isDarkMode={isDarkMode}
        gradientColors={gradientColors}
        locationIsoCode={locationIsoCode || leaderboard?.location?.isoCode}
        onPressBack={navigation.goBack}
      />
      <Animated.ScrollView
        onScroll={screen.onScroll}
        scrollEventThrottle={16}
        scrollEnabled={!isLeaderboardLoading}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <ObluneRefreshControl
            theme={isDarkMode ? 'dark' : 'light'}
            refreshing={screen.refreshingLeaderboard}
            onRefresh={screen.refreshLeaderboard}
          />
        }
        contentContainerStyle={{
          flexGrow: 1,
          paddingBottom: bottom + roomBelowRows(isUserOnLeaderboard),
        }}
      >
        <LeaderboardTable
          entries={leaderboard?.entries}
          state={screen.leaderboardState}
          onRetry={screen.refreshLeaderboard}
          headerHeight={HEADER_HEIGHT + top}
          scrollOffset={screen.scrollOffset}
          backgroundColor={ownRowColour}
          isDarkMode={isDarkMode}
        />
      </Animated.ScrollView>
      {isWorldCupActive && <WorldCupSeePrizesChip style={[styles.chip, { top: top + 11 }]} />}
      <LeaderboardFooter
        hasPlayedGameAlready={best !== null}
        onPressShare={screen.onPressShare}
        onPressStartNowOrPlayAgain={screen.onPressStartNowOrPlayAgain}
      />
      {best && rank !== undefined && (
        <LeaderboardFixedEntryItem
          isDisplayed={!isLeaderboardLoading && !isUserOnLeaderboard}
          ranking={LeaderboardUtils.formatRanking(rank)}
          rankingTextVariant={LeaderboardUtils.getRankingTextVariant(rank)}
          score={best.score}
          formattedTime={best.formattedTime}
          backgroundColor={ownRowColour}
          isDarkMode={isDarkMode}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  chip: { position: 'absolute', right: LEADERBOARD_HORIZONTAL_PADDING },
});
