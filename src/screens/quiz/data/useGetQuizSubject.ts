import { useGetQuizSubjectQuery, type GetQuizSubjectQuery } from '#/api/oblune/graphql/generated';
import type { MusicQuizParamList } from '#/navigation/routes';
import {
  getPlaceholderDataForQuizSubject,
  transformGradiantQuizSubject,
} from '#/transformers/quiz/transformQuiz';

const toSubject = ({ getQuizSubject }: GetQuizSubjectQuery) =>
  getQuizSubject ? transformGradiantQuizSubject(getQuizSubject) : null;

/** What the screen was opened with is shown until the subject has loaded, and when it can't be. */
export function useGetQuizSubject(params: MusicQuizParamList['QuizSubject']) {
  const known = getPlaceholderDataForQuizSubject(params);
  const { data, error, isPaused, errorUpdateCount, refetch } = useGetQuizSubjectQuery(
    { quizSubjectId: params.quizSubjectId },
    { select: toSubject },
  );
  // Without the query's `isPending` and `isLoadingError`, by which what is known would count as missing.
  return { data: data ?? (known ? toSubject(known) : data), error, isPaused, errorUpdateCount, refetch };
}
