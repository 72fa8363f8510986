import { useEffect, useState } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { useGoBack } from '#/hooks/navigation/useGoBack';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { generateHslVariants } from '#/transformers/quiz/generateHslVariants';
import { useGetBestQuizSubjectResults } from '../data/useGetBestQuizSubjectResults';
import { useGetQuizSubject } from '../data/useGetQuizSubject';
import { useGetQuizSubjectGlobalLeaderboard } from '../data/useQuizLeaderboard';
import { deletePrefetchedQuizPreviewTracks } from '../landing/previews';
import type { QuizScreenProps } from '../quizRoutes';
import { leaderboardActions } from './leaderboardActions';

export function useGlobalLeaderboardScreen({ route, navigation }: QuizScreenProps<'GlobalLeaderboard'>) {
  const { quizSubjectId } = route.params;
  const ownId = useActiveProfileId();
  const { data: quizSubject, isLoading: isSubjectLoading } = useGetQuizSubject(route.params);
  const board = useGetQuizSubjectGlobalLeaderboard({ quizSubjectId });
  const best = useGetBestQuizSubjectResults({ quizSubjectId });
  const { share, reportPlayAgain, openStartPage } = leaderboardActions({
    quizSubjectId,
    subject: quizSubject,
    navigation,
  });
  const [boxHeight, updateBoxHeight] = useState(0);
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.y));

  useEffect(() => void deletePrefetchedQuizPreviewTracks(), []);

  // Until the subject has loaded its shades are those of white.
  const white = generateHslVariants();
  const [lighter, darker] = quizSubject?.colours ?? [white.lighterColor, white.darkerColor];
  const isDarkMode = quizSubject?.isDarkMode ?? white.isDarkMode;
  const gradientColors: [string, string] = [darker, lighter];
  const hasPlayedGameAlready = best.globalBestResult !== null;

  return {
    leaderboard: board.data,
    isLeaderboardLoading: board.isLoading,
    leaderboardError: board.error,
    hasLeaderboardFailed: board.hasFailed,
    refreshLeaderboard: board.refresh,
    refreshingLeaderboard: board.refreshing,
    bestResultData: best.globalBestResult,
    isBestResultLoading: best.isBestResultLoading,
    hasBestResultFailed: best.hasBestResultFailed,
    quizSubject,
    isSubjectLoading,
    hasPlayedGameAlready,
    isUserOnLeaderboard: !!board.data?.entries.some(({ profileId }) => profileId === ownId),
    isDarkMode,
    gradientColors,
    bestEntryItemBackgroundColor: quizSubject?.colour ?? lighter,
    scrollOffset,
    onScroll,
    boxHeight,
    updateBoxHeight,
    handleCloseGame: useGoBack(),
    onPressShare: share,
    onPressStartNowOrPlayAgain() {
      if (hasPlayedGameAlready) reportPlayAgain();
      openStartPage('replace');
    },
    onPressLocalLeaderboard() {
      if (!quizSubject) return;
      navigation.navigate('LocalLeaderboard', {
        subject: quizSubject,
        gradientColors,
        isDarkMode,
        jurisdictionBestResult: best.jurisdictionBestResult,
        locationIsoCode: board.data?.location?.isoCode,
      });
    },
  };
}
