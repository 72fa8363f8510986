import { useState } from 'react';

import {
  useGetQuizSubjectGlobalLeaderboardQuery,
  useGetQuizSubjectLocalLeaderboardQuery,
  type GetQuizSubjectGlobalLeaderboardQuery,
} from '#/api/oblune/graphql/generated';
import { transformQuizSubjectLeaderBoard } from '#/transformers/quiz/transformQuiz';
import { wait } from '#/utils/wait';

/** A refresh that is over at once would look as if nothing had happened. */
const LEAST_REFRESH_MS = 500;

interface Answer {
  data?: GetQuizSubjectGlobalLeaderboardQuery;
  isLoading: boolean;
  error: Error | null;
  refetch(): Promise<unknown>;
}

function useRefreshable({ data, isLoading, error, refetch }: Answer) {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await Promise.allSettled([refetch(), wait(LEAST_REFRESH_MS)]);
    setRefreshing(false);
  };
  const board = data?.getQuizSubjectLeaderBoard;
  return {
    data: board && transformQuizSubjectLeaderBoard(board.data, board.location),
    isLoading,
    error,
    refresh,
    refreshing,
  };
}

interface Subject {
  quizSubjectId: number;
}

export const useGetQuizSubjectGlobalLeaderboard = ({ quizSubjectId }: Subject) =>
  useRefreshable(useGetQuizSubjectGlobalLeaderboardQuery({ quizSubjectId }));

/** What counts as local is the backend's choice. */
export const useGetQuizSubjectLocalLeaderboard = ({ quizSubjectId }: Subject) =>
  useRefreshable(useGetQuizSubjectLocalLeaderboardQuery({ quizSubjectId }));
