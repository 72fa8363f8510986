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
  const query = useGetQuizSubjectQuery({ quizSubjectId: params.quizSubjectId }, { select: toSubject });
  return { ...query, data: query.data ?? (known ? toSubject(known) : query.data) };
}
