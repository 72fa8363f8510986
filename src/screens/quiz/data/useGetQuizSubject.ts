import { useGetQuizSubjectQuery } from '#/api/oblune/graphql/generated';
import type { MusicQuizParamList } from '#/navigation/routes';
import {
  getPlaceholderDataForQuizSubject,
  transformGradiantQuizSubject,
} from '#/transformers/quiz/transformQuiz';

/** What the screen was opened with is shown until the subject has loaded. */
export function useGetQuizSubject(params: MusicQuizParamList['QuizSubject']) {
  const { data, isLoading, refetch } = useGetQuizSubjectQuery(
    { quizSubjectId: params.quizSubjectId },
    { placeholderData: getPlaceholderDataForQuizSubject(params) },
  );
  const subject = data?.getQuizSubject;
  return { data: subject ? transformGradiantQuizSubject(subject) : undefined, isLoading, refetch };
}
