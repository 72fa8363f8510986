import {
  useGetQuizSubjectBestResultsQuery,
  type GetQuizSubjectBestResultsQuery,
} from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { useReadState } from '#/hooks/query/useReadState';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformQuizSubjectResult } from '#/transformers/quiz/transformQuiz';

const toResults = ({ globalBestResult, localBestResult }: GetQuizSubjectBestResultsQuery) => ({
  global: globalBestResult ? transformQuizSubjectResult(globalBestResult) : null,
  local: localBestResult ? transformQuizSubjectResult(localBestResult) : null,
});

export function useGetBestQuizSubjectResults({ quizSubjectId }: { quizSubjectId: number }) {
  const profileId = useActiveProfileId() ?? 0;
  const variables = { quizSubjectId, profileId };
  const query = useGetQuizSubjectBestResultsQuery(variables, {
    enabled: profileId !== 0,
    retry: 5,
    retryDelay: 500,
    select: toResults,
  });
  const state = useReadState(query, ({ global }) => global === null);
  return {
    globalBestResult: query.data?.global ?? null,
    jurisdictionBestResult: query.data?.local ?? null,
    bestResultState: state,
    isBestResultLoading: state === 'waiting',
    refetchBestResult: query.refetch,
    bestResultError: query.error,
    /** What is known by now, which may be more than when the screen was drawn; nothing when it couldn't be read. */
    getGlobalBestResult() {
      const known = queryClient.getQueryData<GetQuizSubjectBestResultsQuery>(
        useGetQuizSubjectBestResultsQuery.getKey(variables),
      );
      return known && toResults(known).global;
    },
  };
}
