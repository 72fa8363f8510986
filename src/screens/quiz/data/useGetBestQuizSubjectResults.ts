import {
  useGetQuizSubjectBestResultsQuery,
  type QuizSubjectResultFragment,
} from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformQuizSubjectResult } from '#/transformers/quiz/transformQuiz';

const toResult = (record?: QuizSubjectResultFragment | null) =>
  record ? transformQuizSubjectResult(record) : null;

/** The person's best results on a subject: of all players, and within their country. */
export function useGetBestQuizSubjectResults({ quizSubjectId }: { quizSubjectId: number }) {
  const profileId = useActiveProfileId() ?? 0;
  const { data, isLoading, refetch, error } = useGetQuizSubjectBestResultsQuery(
    { quizSubjectId, profileId },
    { enabled: profileId !== 0, retry: 5, retryDelay: 500 },
  );
  return {
    globalBestResult: toResult(data?.globalBestResult),
    jurisdictionBestResult: toResult(data?.localBestResult),
    isBestResultLoading: isLoading,
    /** Without it, having no result doesn't mean that there is none. */
    isBestResultKnown: !!data,
    refetchBestResult: refetch,
    bestResultError: error,
  };
}
