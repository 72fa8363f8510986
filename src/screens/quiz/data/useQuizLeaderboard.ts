import type { UseQueryResult } from '@tanstack/react-query';

import {
  useGetQuizSubjectGlobalLeaderboardQuery,
  useGetQuizSubjectLocalLeaderboardQuery,
  type GetQuizSubjectGlobalLeaderboardQuery,
} from '#/api/oblune/graphql/generated';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { useReadState } from '#/hooks/query/useReadState';
import { transformQuizSubjectLeaderBoard } from '#/transformers/quiz/transformQuiz';
import type { QuizLeaderboard } from '#/transformers/quiz/types';
import { wait } from '#/utils/wait';

/** An instant refresh would look as if nothing had happened. */
const LEAST_REFRESH_MS = 500;

const toBoard = ({ getQuizSubjectLeaderBoard: board }: GetQuizSubjectGlobalLeaderboardQuery) =>
  transformQuizSubjectLeaderBoard(board.data, board.location);

const hasNoEntries = ({ entries }: QuizLeaderboard) => entries.length === 0;

function useRefreshable(query: UseQueryResult<QuizLeaderboard>) {
  const { data, error, isPaused, refetch } = query;
  const state = useReadState(query, hasNoEntries);
  const { refreshing, onRefresh: refresh } = usePullToRefresh({
    refetch: () => Promise.allSettled([refetch(), wait(LEAST_REFRESH_MS)]),
    isPaused,
  });
  return { data, state, isLoading: state === 'waiting', error, refresh, refreshing };
}

interface Subject {
  quizSubjectId: number;
}

export const useGetQuizSubjectGlobalLeaderboard = ({ quizSubjectId }: Subject) =>
  useRefreshable(useGetQuizSubjectGlobalLeaderboardQuery({ quizSubjectId }, { select: toBoard }));

/** What counts as local is the backend's choice. */
export const useGetQuizSubjectLocalLeaderboard = ({ quizSubjectId }: Subject) =>
  useRefreshable(useGetQuizSubjectLocalLeaderboardQuery({ quizSubjectId }, { select: toBoard }));
