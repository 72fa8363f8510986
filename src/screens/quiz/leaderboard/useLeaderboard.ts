import { useEffect } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { useActiveProfileId } from '#/hooks/user/useUser';
import type { useGetQuizSubjectGlobalLeaderboard } from '../data/useQuizLeaderboard';
import { deletePrefetchedQuizPreviewTracks } from '../landing/previews';

export function useLeaderboard(board: ReturnType<typeof useGetQuizSubjectGlobalLeaderboard>) {
  const ownId = useActiveProfileId();
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.y));

  useEffect(() => void deletePrefetchedQuizPreviewTracks(), []);

  return {
    leaderboard: board.data,
    isLeaderboardLoading: board.isLoading,
    leaderboardError: board.error,
    leaderboardState: board.state,
    refreshLeaderboard: board.refresh,
    refreshingLeaderboard: board.refreshing,
    isUserOnLeaderboard: !!board.data?.entries.some(({ profileId }) => profileId === ownId),
    scrollOffset,
    onScroll,
  };
}
