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
  /** The header lies over the list, and moves with it. */
  isHeaderOver?: boolean;
  onPressShare(): void;
  onPressStartNowOrPlayAgain(): void;
}

export function LeaderboardBody({
  best,
  rank,
  isDarkMode,
  gradientColors,
  headerHeight,
  isHeaderOver = false,
  ...board
}: Props) {
  const { bottom } = useVerticalInsets();
  const { leaderboardState: state, isUserOnLeaderboard } = board;
  const own = { isDarkMode, backgroundColor: getOwnRowColour(isDarkMode, gradientColors) };
  const paddingTop = isHeaderOver ? headerHeight : 0;
  return (
    <>
      <Animated.ScrollView
        onScroll={board.onScroll}
        scrollEventThrottle={16}
        scrollEnabled={state === 'there' || state === 'empty'}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <ObluneRefreshControl
            refreshing={board.refreshingLeaderboard}
            onRefresh={board.refreshLeaderboard}
            progressViewOffset={paddingTop}
          />
        }
        contentContainerStyle={{
          flexGrow: 1,
          paddingTop,
          paddingBottom: bottom + roomBelowRows(isUserOnLeaderboard),
        }}
      >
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
