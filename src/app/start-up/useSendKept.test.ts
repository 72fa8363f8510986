import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { keep } from '#/services/changes/kept';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import { sendKept } from './useSendKept';

test('whatever the app was closed over goes on, and not only the first of it', async () => {
  AppAtomStore.set(UserDataAtom, { user: { id: 1, profiles: [] } } as unknown as UserData);
  for (const id of ['1', '2']) keep({ kind: 'quiz-result', id, body: id });
  const send = jest.fn();
  await sendKept('quiz-result', async () => send);
  expect(send.mock.calls).toEqual([['1'], ['2']]);
});
