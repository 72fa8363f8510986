import { onlineManager } from '@tanstack/react-query';

import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useGetQuizSubjectGlobalLeaderboard } from './useQuizLeaderboard';

afterEach(() => onlineManager.setOnline(true));

it('takes a board that waits for a connection for a failure, not for an empty one', () => {
  onlineManager.setOnline(false);
  const { result } = renderAppHook(() => useGetQuizSubjectGlobalLeaderboard({ quizSubjectId: 1 }));
  expect(result.current).toMatchObject({ data: undefined, isLoading: false, hasFailed: true });
});
