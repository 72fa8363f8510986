import { act } from '@testing-library/react';

import { runResets } from '#/core/resets/sessionResets';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { draftOf } from '#/services/changes/draftOf';
import { keptOf } from '#/services/changes/kept';
import '#/states/User/storageResets';
import { signIn } from '#/states/testing/signIn';
import { useDraft } from './useDraft';

jest.mock('expo-crypto', () => ({ randomUUID: () => String(Math.random()) }));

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
const stored = () => keptOf('draft').find(({ id }) => id === form)?.body;
const type = ({ result }: Form, text: string) => act(() => result.current[1](text));

beforeEach(() => {
  jest.useFakeTimers();
  signIn(1);
  form = `form ${++forms}`;
});

type Afterwards = Parameters<Form['result']['current'][2]>[2];

test.each<[string, Afterwards, string, string, (first: Form) => unknown]>([
  ['its form was closed', 'closes', 'Hello', '', (first) => first.unmount()],
  [
    'its form was opened again, and keys were hit there',
    'closes',
    'Hello',
    '',
    (first) => {
      const second = open();
      first.unmount();
      type(second, 'Newer');
    },
  ],
  [
    'a letter is written there and taken back',
    'stays',
    'Hello',
    '',
    (first) => {
      type(first, 'Hello!');
      type(first, 'Hello');
    },
  ],
  ['something else is written there', 'stays', 'Newer', 'Newer', (first) => type(first, 'Newer')],
  ['the next is begun in the same way', 'goesOn', 'Hello\nHello', 'Hello', (first) => type(first, 'Hello')],
  [
    'the next is begun, and its field closed and opened again',
    'goesOn',
    'Hello\nNewer',
    'Newer',
    (first) => {
      type(first, 'Newer');
      first.unmount();
      type(open(), 'Newest');
    },
  ],
  [
    'the next is begun, and its writer was signed out and in again',
    'goesOn',
    'Hello\nNewer',
    'Hello\nNewer',
    (first) => {
      type(first, 'Newer');
      act(() => jest.advanceTimersByTime(1000));
      return act(() => leave(1));
    },
  ],
  ['its writer was signed out and in again', 'closes', 'Hello', 'Hello', () => act(() => leave(1))],
  ['somebody else has signed in', 'closes', '', '', () => act(() => leave(2))],
])(
  'a text that is sent while %s (its form %s) stands there as %j after a failure, as %j after a success',
  async (...row) => {
    const [, afterwards, failed, arrived, meanwhile] = row;
    for (const [end, found] of [[false, failed] as const, [true, arrived] as const]) {
      act(() => signIn(1));
      form = `form ${++forms}`;
      const first = open();
      type(first, 'Hello');
      let settle = (_isSent: boolean) => {};
      const sendText = () => new Promise<boolean>((resolve) => (settle = resolve));
      let sending: unknown;
      act(() => void (sending = first.result.current[2]('Hello', sendText, afterwards)));
      await meanwhile(first);
      settle(end);
      await act(async () => sending);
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

test('what is half written is given up with the last form that shows it, and gone at once where it is emptied', () => {
  const [first, second] = [open(), open()];
  const rest = (text: string) => {
    type(second, text);
    act(() => jest.advanceTimersByTime(1000));
  };
  rest('Half');
  first.unmount();
  expect([second.result.current[0], stored()]).toEqual(['Half', 'Half']);
  type(second, '');
  expect(stored()).toBeUndefined();
  rest('Again');
  second.unmount();
  expect(stored()).toBeUndefined();
});

test('a text that was sent from one form leaves the one below as well', async () => {
  const [below, above] = [open(), open()];
  type(above, 'Hello');
  await act(() => above.result.current[2]('Hello', () => true));
  expect(below.result.current[0]).toBe('');
});

test('a text that fails while its form slides out stands there again, also if it was kept elsewhere meanwhile', async () => {
  const first = open();
  type(first, 'Hello');
  const fail = () => {
    draftOf(form).handOver('Hello');
    expect(stored()).toBeUndefined();
    return false;
  };
  await act(() => first.result.current[2]('Hello', fail));
  jest.advanceTimersByTime(400);
  first.unmount();
  expect([open().result.current[0], stored()]).toEqual(['Hello', 'Hello']);
});

test('what is written after a text that is kept elsewhere is stored alone, until that one fails', async () => {
  const first = open();
  type(first, 'Hello');
  let settle = (_isSent: boolean) => {};
  const send = () => new Promise<boolean>((resolve) => (settle = resolve));
  let sending: unknown;
  act(() => void (sending = first.result.current[2]('Hello', send, 'goesOn')));
  type(first, 'New');
  act(() => draftOf(form).handOver('Hello'));
  expect(stored()).toBe('New');
  type(first, 'Newer');
  jest.advanceTimersByTime(400);
  expect(stored()).toBe('Newer');
  settle(false);
  await act(async () => sending);
  expect(stored()).toBe('Hello\nNewer');
});
