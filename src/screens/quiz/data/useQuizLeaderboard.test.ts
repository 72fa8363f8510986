import { onlineManager } from '@tanstack/react-query';

import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useGetQuizSubjectGlobalLeaderboard } from './useQuizLeaderboard';

afterEach(() => onlineManager.setOnline(true));

it('treats a leaderboard that waits for a connection as failed, not as empty', () => {
  onlineManager.setOnline(false);
  const { result } = renderAppHook(() => useGetQuizSubjectGlobalLeaderboard({ quizSubjectId: 1 }));
  expect(result.current).toMatchObject({ data: undefined, isLoading: false, state: 'failed' });
});
