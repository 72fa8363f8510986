import { useWorldCupQuizFeatureFlag } from '#/hooks/quiz/useWorldCupQuizFeatureFlag';
import { isWorldCupQuiz } from './worldCupRules';

export function useIsWorldCupQuizActive(quizSubjectKey?: string) {
  const { isWorldCupQuizEnabled } = useWorldCupQuizFeatureFlag();
  return isWorldCupQuizEnabled && isWorldCupQuiz(quizSubjectKey);
}
