import { useGetQuizSubjectLocalLeaderboard } from '../data/useQuizLeaderboard';
import type { QuizScreenProps } from '../quizRoutes';
import { leaderboardActions } from './leaderboardActions';
import { useLeaderboard } from './useLeaderboard';

export function useLocalLeaderboardScreen({ route, navigation }: QuizScreenProps<'LocalLeaderboard'>) {
  const { subject } = route.params;
  const { quizSubjectId } = subject;
  const board = useLeaderboard(useGetQuizSubjectLocalLeaderboard({ quizSubjectId }));
  const { share, reportPlayAgain, openStartPage } = leaderboardActions({
    quizSubjectId,
    subject,
    navigation,
  });

  return {
    ...board,
    onPressShare: share,
    onPressStartNowOrPlayAgain() {
      reportPlayAgain();
      openStartPage('navigate');
    },
  };
}
