import {
  useGetQuizSubjectGlobalLeaderboardQuery,
  useGetQuizSubjectLocalLeaderboardQuery,
  type GetQuizSubjectGlobalLeaderboardQuery,
} from '#/api/oblune/graphql/generated';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { transformQuizSubjectLeaderBoard } from '#/transformers/quiz/transformQuiz';
import { wait } from '#/utils/wait';

/** An instant refresh would look as if nothing had happened. */
const LEAST_REFRESH_MS = 500;

interface Answer {
  data?: GetQuizSubjectGlobalLeaderboardQuery;
  isLoading: boolean;
  isError: boolean;
  error: unknown;
  /** Waits for a connection. */
  isPaused: boolean;
  refetch(): Promise<unknown>;
}

function useRefreshable({ data, isLoading, isError, error, isPaused, refetch }: Answer) {
  const { refreshing, onRefresh: refresh } = usePullToRefresh({
    refetch: () => Promise.allSettled([refetch(), wait(LEAST_REFRESH_MS)]),
    isPaused,
  });
  const board = data?.getQuizSubjectLeaderBoard;
  return {
    data: board && transformQuizSubjectLeaderBoard(board.data, board.location),
    isLoading,
    error,
    /** Also while the leaderboard waits for a connection. */
    hasFailed: (isError || isPaused) && !board,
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
