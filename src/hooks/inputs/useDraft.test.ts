import { act } from '@testing-library/react';

import { runResets } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import '#/states/User/storageResets';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import { useDraft } from './useDraft';

jest.mock('expo-crypto', () => ({ randomUUID: () => String(Math.random()) }));

const signIn = (id: number) =>
  AppAtomStore.set(UserDataAtom, { user: { id, profiles: [] } } as unknown as UserData);

async function leave(id: number) {
  const resets = runResets('expiry');
  await jest.runAllTimersAsync();
  await resets;
  signIn(id);
}

let forms = 0;
let form: string;
const open = () => renderAppHook(() => useDraft(form));
type Form = ReturnType<typeof open>;
const type = ({ result }: Form, text: string) => act(() => result.current[1](text));

beforeEach(() => {
  jest.useFakeTimers();
  signIn(1);
  form = `form ${++forms}`;
});

test.each<[string, string, string, (first: Form) => unknown]>([
  ['its form was closed', 'Hello', '', (first) => first.unmount()],
  [
    'its form was opened again',
    'Hello',
    '',
    (first) => {
      open();
      first.unmount();
    },
  ],
  ['something else is written there', 'Newer', 'Newer', (first) => type(first, 'Newer')],
  ['its writer was signed out and in again', 'Hello', 'Hello', () => leave(1)],
  ['somebody else has signed in', '', '', () => leave(2)],
])(
  'a text that is sent while %s stands there as %j after a failure, as %j after a success',
  async (...row) => {
    const [, failed, arrived, meanwhile] = row;
    for (const [end, found] of [[false, failed] as const, [true, arrived] as const]) {
      signIn(1);
      form = `form ${++forms}`;
      const first = open();
      type(first, 'Hello');
      let settle = (_isSent: boolean) => {};
      const sending = first.result.current[2](
        'Hello',
        () => new Promise<boolean>((resolve) => (settle = resolve)),
      );
      await act(async () => meanwhile(first));
      settle(end);
      await act(() => sending);
      expect(open().result.current[0]).toBe(found);
    }
  },
);

test('what is half written outlives the session, and goes with its form', async () => {
  type(open(), 'Half');
  act(() => jest.advanceTimersByTime(1000));
  await act(() => leave(2));
  expect(open().result.current[0]).toBe('');
  await act(() => leave(1));
  const again = open();
  expect(again.result.current[0]).toBe('Half');
});
