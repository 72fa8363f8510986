import { act } from '@testing-library/react';

import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { UnsentQuizResultsAtom } from '#/states/MusicQuiz/unsentQuizResults';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import { useSendQuizResults, useStoreQuizResult } from './useStoreQuizResult';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'id' }));

const sent: number[] = [];
let failure: Error | null = null;
jest.spyOn(ObluneClient, 'graphqlPrivate').mockImplementation((_document, variables) => async () => {
  sent.push((variables as unknown as { input: { profileId: number } }).input.profileId);
  if (failure) throw failure;
  return {} as never;
});

const signInAs = (id: number) =>
  AppAtomStore.set(UserDataAtom, {
    user: { profiles: [{ id, displayName: 'Ada', pictures: [] }] },
  } as unknown as UserData);
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const result = { completedAt: '', timeSpentMilliseconds: 9000, quizId: 1, score: 10 };

test('a result waits until its own player is there and the backend answers; a refused one is dropped', async () => {
  jest.useFakeTimers();
  signInAs(7);
  const { result: hook } = renderAppHook(() => {
    useSendQuizResults();
    return useStoreQuizResult();
  });
  failure = new Error('500');
  act(() => void hook.current({ ...result, profileId: 7 }).catch(() => {}));
  await pass(6000);
  expect(AppAtomStore.get(UnsentQuizResultsAtom)).toHaveLength(1);

  act(() => signInAs(8));
  failure = null;
  sent.length = 0;
  await pass(60_000);
  expect(sent).toEqual([]);
  act(() => signInAs(7));
  await pass(0);
  expect([sent, AppAtomStore.get(UnsentQuizResultsAtom)]).toEqual([[7], []]);

  failure = new ObluneHttpError({ message: 'No' });
  await act(() => expect(hook.current({ ...result, profileId: 7 })).rejects.toBe(failure));
  expect([sent, AppAtomStore.get(UnsentQuizResultsAtom)]).toEqual([[7, 7], []]);
});
