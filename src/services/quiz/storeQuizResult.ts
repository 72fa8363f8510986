import { StoreQuizResultDocument, type QuizResultInput } from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys, operationKey } from '#/core/query/queryKeys';
import { change, operation } from '#/services/changes/change';

/** Stores the result of a game. */
export const storeQuizResult = (result: QuizResultInput) => {
  const { profileId, quizId } = result;
  const dependent = [
    operationKey('GetQuizSubjectBestResults'),
    operationKey('GetQuizSubjectGlobalLeaderboard'),
    operationKey('GetQuizSubjectLocalLeaderboard'),
    operationKey('GetPublicProfilePage', { profileId }),
    operationKey('GetPublicProfile', { profileId }),
    [InvalidateQueryKeys.GetPaginatedPublicProfileQuizResults, { profileId }],
  ];
  return change({
    of: `quiz ${quizId}`,
    ...operation(StoreQuizResultDocument, { input: result }),
    keep: { kind: 'quiz-result', id: String(quizId), body: result },
    refresh: () => dependent.forEach((queryKey) => void queryClient.invalidateQueries({ queryKey })),
    failure: null,
  });
};
