import { useGetQuizSubjectQuery, type GetQuizSubjectQuery } from '#/api/oblune/graphql/generated';
import type { Read } from '#/hooks/query/useReadState';
import type { MusicQuizParamList } from '#/navigation/routes';
import {
  getPlaceholderDataForQuizSubject,
  transformGradiantQuizSubject,
} from '#/transformers/quiz/transformQuiz';
import type { GradientQuizSubject } from '#/transformers/quiz/types';

const toSubject = ({ getQuizSubject }: GetQuizSubjectQuery) =>
  getQuizSubject ? transformGradiantQuizSubject(getQuizSubject) : null;

/** What the screen was opened with is shown until the subject has loaded, and when it can't be. */
export function useGetQuizSubject(params: MusicQuizParamList['QuizSubject']) {
  const known = getPlaceholderDataForQuizSubject(params);
  const { data, error, isPaused, errorUpdateCount, refetch } = useGetQuizSubjectQuery(
    { quizSubjectId: params.quizSubjectId },
    { select: toSubject },
  );
  const subject: Read<GradientQuizSubject | null> = {
    data: data ?? (known ? toSubject(known) : data),
    error,
    isPaused,
    errorUpdateCount,
    refetch,
  };
  return subject;
}
