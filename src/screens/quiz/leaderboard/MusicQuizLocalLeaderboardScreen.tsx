import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import { useGetQuizSubjectLocalLeaderboard } from '../data/useQuizLeaderboard';
import { deletePreviews } from '../landing/previews';
import type { QuizScreenProps } from '../quizRoutes';
import { useIsWorldCupQuizActive } from '../world-cup/useIsWorldCupQuizActive';
import { WorldCupSeePrizesChip } from '../world-cup/WorldCupSeePrizesChip';
import { leaderboardActions } from './leaderboardActions';
import { LeaderboardFooter } from './LeaderboardFooter';
import { LEADERBOARD_HORIZONTAL_PADDING, LeaderboardUtils, roomBelowRows } from './leaderboardLayout';
import { LocalLeaderboardNavigationHeader } from './LeaderboardNavigationHeader';
import { LeaderboardTable } from './LeaderboardTable';
import { LeaderboardFixedEntryItem } from './OwnRows';

const toNumber = (rank?: string) => (rank ? Number(rank.replaceAll(',', '')) : undefined);

/** The best players of the person's own region. */
export function MusicQuizLocalLeaderboardScreen({ route, navigation }: QuizScreenProps<'LocalLeaderboard'>) {
  const { subject, gradientColors, isDarkMode, jurisdictionBestResult: best, locationIsoCode } = route.params;
  const { quizSubjectId } = subject;
  const ownId = useActiveProfileId();
  const { top, bottom } = useVerticalInsets();
  const board = useGetQuizSubjectLocalLeaderboard({ quizSubjectId });
  const isWorldCupActive = useIsWorldCupQuizActive(subject.quizSubjectKey);
  const actions = leaderboardActions({ quizSubjectId, subject, navigation });
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.y));
  const rank = toNumber(best?.ranking.jurisdiction);
  const isUserOnLeaderboard = !!board.data?.entries.some(({ profileId }) => profileId === ownId);

  useEffect(() => void deletePreviews(), []);

  return (
    <View style={styles.screen}>
      <LocalLeaderboardNavigationHeader
        artistName={subject.name}
        isDarkMode={isDarkMode}
        gradientColors={gradientColors}
        locationIsoCode={locationIsoCode || board.data?.location?.isoCode}
        onPressBack={navigation.goBack}
      />
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        scrollEnabled={!board.isLoading}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <ObluneRefreshControl
            theme={isDarkMode ? 'dark' : 'light'}
            refreshing={board.refreshing}
            onRefresh={board.refresh}
          />
        }
        contentContainerStyle={{
          flexGrow: 1,
          paddingBottom: bottom + roomBelowRows(isUserOnLeaderboard),
        }}
      >
        <LeaderboardTable
          entries={board.data?.entries}
          isLoading={board.isLoading}
          isError={board.hasFailed}
          onRetry={board.refresh}
          headerHeight={HEADER_HEIGHT + top}
          scrollOffset={scrollOffset}
          backgroundColor={subject.colour}
          isDarkMode={isDarkMode}
        />
      </Animated.ScrollView>
      {isWorldCupActive && <WorldCupSeePrizesChip style={[styles.chip, { top: top + 11 }]} />}
      <LeaderboardFooter
        hasPlayedGameAlready={best !== null}
        onPressShare={actions.share}
        onPressStartNowOrPlayAgain={() => {
          actions.reportPlayAgain();
          actions.openStartPage('navigate');
        }}
      />
      {best && rank !== undefined && (
        <LeaderboardFixedEntryItem
          isDisplayed={!board.isLoading && !isUserOnLeaderboard}
          ranking={LeaderboardUtils.formatRanking(rank)}
          rankingTextVariant={LeaderboardUtils.getRankingTextVariant(rank)}
          score={best.score}
          formattedTime={best.formattedTime}
          backgroundColor={subject.colour}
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
