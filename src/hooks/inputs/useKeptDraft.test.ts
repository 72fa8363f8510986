import { runResets } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { draftOf } from '#/services/changes/draftOf';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import { useKeptDraft } from './useKeptDraft';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'id' }));

const signIn = (id: number) =>
  AppAtomStore.set(UserDataAtom, { user: { id, profiles: [] } } as unknown as UserData);

test.each([
  ['its writer finds it there again', 1, 'Hello'],
  ['nobody who has signed in since does', 2, ''],
])('when a form was closed and its text couldn’t be sent, %s', async (_case, next, found) => {
  jest.useFakeTimers();
  signIn(1);
  const { result, unmount } = renderAppHook(() => useKeptDraft('reply', 'Hello'));
  let fail = (_error: Error) => {};
  const sending = result.current(() => new Promise<void>((_resolve, reject) => (fail = reject)));
  unmount();
  if (next !== 1) await runResets('expiry');
  signIn(next);
  fail(new Error('Network Error'));
  await sending.catch(() => {});
  jest.advanceTimersByTime(1000);
  expect(draftOf('reply').read()).toBe(found);
});
