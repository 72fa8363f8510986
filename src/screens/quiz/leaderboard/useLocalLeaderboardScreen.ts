import { useEffect } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { useActiveProfileId } from '#/hooks/user/useUser';
import { useGetQuizSubjectLocalLeaderboard } from '../data/useQuizLeaderboard';
import { deletePrefetchedQuizPreviewTracks } from '../landing/previews';
import type { QuizScreenProps } from '../quizRoutes';
import { leaderboardActions } from './leaderboardActions';

export function useLocalLeaderboardScreen({ route, navigation }: QuizScreenProps<'LocalLeaderboard'>) {
  const { subject } = route.params;
  const { quizSubjectId } = subject;
  const ownId = useActiveProfileId();
  const board = useGetQuizSubjectLocalLeaderboard({ quizSubjectId });
  const { share, reportPlayAgain, openStartPage } = leaderboardActions({
    quizSubjectId,
    subject,
    navigation,
  });
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.y));

  useEffect(() => void deletePrefetchedQuizPreviewTracks(), []);

  return {
    leaderboard: board.data,
    isLeaderboardLoading: board.isLoading,
    leaderboardError: board.error,
    hasLeaderboardFailed: board.hasFailed,
    refreshLeaderboard: board.refresh,
    refreshingLeaderboard: board.refreshing,
    isUserOnLeaderboard: !!board.data?.entries.some(({ profileId }) => profileId === ownId),
    scrollOffset,
    onScroll,
    onPressShare: share,
    onPressStartNowOrPlayAgain() {
      reportPlayAgain();
      openStartPage('navigate');
    },
  };
}
