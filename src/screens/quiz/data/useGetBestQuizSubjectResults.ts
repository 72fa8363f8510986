import {
  useGetQuizSubjectBestResultsQuery,
  type GetQuizSubjectBestResultsQuery,
  type QuizSubjectResultFragment,
} from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformQuizSubjectResult } from '#/transformers/quiz/transformQuiz';

const toResult = (record?: QuizSubjectResultFragment | null) =>
  record ? transformQuizSubjectResult(record) : null;

/** The person's best results on a subject: of all players, and within their country. */
export function useGetBestQuizSubjectResults({ quizSubjectId }: { quizSubjectId: number }) {
  const profileId = useActiveProfileId() ?? 0;
  const variables = { quizSubjectId, profileId };
  const { data, isLoading, refetch, error } = useGetQuizSubjectBestResultsQuery(variables, {
    enabled: profileId !== 0,
    retry: 5,
    retryDelay: 500,
  });
  return {
    globalBestResult: toResult(data?.globalBestResult),
    jurisdictionBestResult: toResult(data?.localBestResult),
    isBestResultLoading: isLoading,
    /** Having no result then doesn't mean that there is none. */
    hasBestResultFailed: !data && !isLoading,
    refetchBestResult: refetch,
    /** What is known by now, which may be more than when the screen was drawn. */
    async readGlobalBestResult() {
      const queryKey = useGetQuizSubjectBestResultsQuery.getKey(variables);
      const known = queryClient.getQueryData<GetQuizSubjectBestResultsQuery>(queryKey);
      return toResult((known ?? (await refetch()).data)?.globalBestResult);
    },
    bestResultError: error,
  };
}
