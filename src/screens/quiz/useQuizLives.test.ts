import { waitFor } from '@testing-library/react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { QuizLivesAtom } from '#/states/MusicQuiz/quizLives';
import { useQuizLivesLock } from './useQuizLives';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

const gate = (met: boolean) => async () => ({
  inviteFriendsPage: { currentInvites: 0, gates: [{ context: 'MusicQuizLives', requiredInvites: 2, met }] },
});

it.each([
  ['open', false, gate(true)],
  ['closed', true, gate(false)],
  ['unreadable', true, () => Promise.reject(new Error('500'))],
])('out of lives, a gate that is %s keeps people out: %s', async (_what, isLocked, answer) => {
  queryClient.clear();
  AppAtomStore.set(QuizLivesAtom, { attemptsUsed: 3, firstAttemptAt: Date.now() });
  jest.mocked(obluneFetch).mockReturnValue(answer as never);
  const { result } = renderAppHook(useQuizLivesLock);
  expect(result.current.isLocked).toBe(true);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.isLocked).toBe(isLocked);
});
