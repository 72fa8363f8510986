import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import type { QuizResult } from '#/transformers/quiz/types';
import { LeaderboardFooter } from './LeaderboardFooter';
import { getOwnRowColour, LeaderboardUtils, roomBelowRows } from './leaderboardLayout';
import { LeaderboardTable } from './LeaderboardTable';
import { LeaderboardFixedEntryItem } from './OwnRows';
import type { useLeaderboard } from './useLeaderboard';

interface Props extends ReturnType<typeof useLeaderboard> {
  /** The person's own best result; null when they haven't played. */
  best: QuizResult | null;
  isBestResultLoading?: boolean;
  /** Its rank on this board. */
  rank?: number;
  isDarkMode: boolean;
  gradientColors: readonly [darker: string, lighter: string];
  /** The height of what lies above the rows. */
  headerHeight: number;
  /** Belongs to the list, so that a finger on it scrolls the rows, too. */
  header?: ReactNode;
  onPressShare(): void;
  onPressStartNowOrPlayAgain(): void;
}

export function LeaderboardBody({
  best,
  rank,
  isDarkMode,
  gradientColors,
  headerHeight,
  header,
  ...board
}: Props) {
  const { bottom } = useVerticalInsets();
  const { leaderboardState: state, isUserOnLeaderboard } = board;
  const own = { isDarkMode, backgroundColor: getOwnRowColour(isDarkMode, gradientColors) };
  return (
    <>
      <Animated.ScrollView
        onScroll={board.onScroll}
        scrollEventThrottle={16}
        scrollEnabled={state !== 'waiting'}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <ObluneRefreshControl
            refreshing={board.refreshingLeaderboard}
            onRefresh={board.refreshLeaderboard}
            progressViewOffset={header ? headerHeight : 0}
          />
        }
        contentContainerStyle={{
          flexGrow: 1,
          paddingBottom: bottom + roomBelowRows(isUserOnLeaderboard),
        }}
      >
        {header}
        <LeaderboardTable
          {...own}
          entries={board.leaderboard?.entries}
          state={state}
          onRetry={board.refreshLeaderboard}
          headerHeight={headerHeight}
          scrollOffset={board.scrollOffset}
        />
      </Animated.ScrollView>
      <LeaderboardFooter
        {...board}
        hasPlayedGameAlready={best !== null}
        isWaiting={board.isBestResultLoading}
      />
      {best && rank !== undefined && (
        <LeaderboardFixedEntryItem
          {...own}
          isDisplayed={state !== 'waiting' && !isUserOnLeaderboard}
          ranking={LeaderboardUtils.formatRanking(rank)}
          rankingTextVariant={LeaderboardUtils.getRankingTextVariant(rank)}
          score={best.score}
          formattedTime={best.formattedTime}
        />
      )}
    </>
  );
}
