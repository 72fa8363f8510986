import { useState } from 'react';

import { useGoBack } from '#/hooks/navigation/useGoBack';
import { generateHslVariants } from '#/transformers/quiz/generateHslVariants';
import { useGetBestQuizSubjectResults } from '../data/useGetBestQuizSubjectResults';
import { useGetQuizSubject } from '../data/useGetQuizSubject';
import { useGetQuizSubjectGlobalLeaderboard } from '../data/useQuizLeaderboard';
import type { QuizScreenProps } from '../quizRoutes';
import { leaderboardActions } from './leaderboardActions';
import { useLeaderboard } from './useLeaderboard';

export function useGlobalLeaderboardScreen({ route, navigation }: QuizScreenProps<'GlobalLeaderboard'>) {
  const { quizSubjectId } = route.params;
  const { data: quizSubject, isLoading: isSubjectLoading } = useGetQuizSubject(route.params);
  const board = useLeaderboard(useGetQuizSubjectGlobalLeaderboard({ quizSubjectId }));
  const best = useGetBestQuizSubjectResults({ quizSubjectId });
  const { share, reportPlayAgain, openStartPage } = leaderboardActions({
    quizSubjectId,
    subject: quizSubject,
    navigation,
  });
  const [boxHeight, updateBoxHeight] = useState(0);

  // Until the subject has loaded its shades are those of white.
  const white = generateHslVariants();
  const [lighter, darker] = quizSubject?.colours ?? [white.lighterColor, white.darkerColor];
  const isDarkMode = quizSubject?.isDarkMode ?? white.isDarkMode;
  const gradientColors: [string, string] = [darker, lighter];
  const hasPlayedGameAlready = best.globalBestResult !== null;

  return {
    ...board,
    bestResultData: best.globalBestResult,
    isBestResultLoading: best.isBestResultLoading,
    hasBestResultFailed: best.hasBestResultFailed,
    quizSubject,
    isSubjectLoading,
    hasPlayedGameAlready,
    isDarkMode,
    gradientColors,
    bestEntryItemBackgroundColor: quizSubject?.colour ?? lighter,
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
        locationIsoCode: board.leaderboard?.location?.isoCode,
      });
    },
  };
}
