import { useState } from 'react';

import { useGoBack } from '#/hooks/navigation/useGoBack';
import { Color } from '#/theme/Color';
import { useGetBestQuizSubjectResults } from '../data/useGetBestQuizSubjectResults';
import { useGetQuizSubject } from '../data/useGetQuizSubject';
import { useGetQuizSubjectGlobalLeaderboard } from '../data/useQuizLeaderboard';
import type { QuizScreenProps } from '../quizRoutes';
import { subjectActions } from '../subjectActions';
import { useLeaderboard } from './useLeaderboard';

const BEFORE_SUBJECT: [string, string] = [Color.WHITE_5_SOLID, Color.WHITE_10_SOLID];

export function useGlobalLeaderboardScreen({ route, navigation }: QuizScreenProps<'GlobalLeaderboard'>) {
  const { quizSubjectId } = route.params;
  const subject = useGetQuizSubject(route.params);
  const quizSubject = subject.data ?? undefined;
  const board = useLeaderboard(useGetQuizSubjectGlobalLeaderboard({ quizSubjectId }));
  const best = useGetBestQuizSubjectResults({ quizSubjectId });
  const { share, play } = subjectActions({ quizSubjectId, subject: quizSubject, navigation });
  const [boxHeight, updateBoxHeight] = useState(0);

  const [lighter, darker] = quizSubject?.colours ?? [];
  const gradientColors = darker && lighter ? ([darker, lighter] satisfies [string, string]) : BEFORE_SUBJECT;
  const isDarkMode = quizSubject?.isDarkMode ?? true;
  const hasPlayedGameAlready = best.globalBestResult !== null;

  return {
    ...board,
    refreshLeaderboard() {
      if (best.bestResultState === 'failed') void best.refetchBestResult();
      return board.refreshLeaderboard();
    },
    bestResultData: best.globalBestResult,
    isBestResultLoading: best.isBestResultLoading,
    bestResultState: best.bestResultState,
    subject,
    quizSubject,
    hasPlayedGameAlready,
    isDarkMode,
    gradientColors,
    boxHeight,
    updateBoxHeight,
    handleCloseGame: useGoBack(),
    onPressShare: share,
    onPressStartNowOrPlayAgain: () => play('replace', hasPlayedGameAlready),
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
