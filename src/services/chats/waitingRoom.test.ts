import type { PrimitiveAtom } from 'jotai';

import { runResets, type ResetReason } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import type { WaitingMessage } from '#/platform/chat/types';
import { ChatExternalIdAtom } from '#/states/Chat/chatAtoms';
import { areMessagesSent, waitingRoom } from './waitingRoom';

jest.mock('#/states/Chat/chatAtoms', () => ({
  ChatExternalIdAtom: jest.requireActual<typeof import('jotai')>('jotai').atom('ravi'),
}));

const signIn = (id: string) => AppAtomStore.set(ChatExternalIdAtom as unknown as PrimitiveAtom<string>, id);

async function leave(reason: ResetReason) {
  const resets = runResets(reason);
  signIn('-1');
  await resets;
}

test('what waits stays its writer’s until they sign out, and what they took back even then', async () => {
  const takenBack = { cid: 'messaging:private-channel-1-2', id: 'a', written: null };
  const unsent = { ...takenBack, id: 'b', written: { message: { status: 'failed' } } } as WaitingMessage;
  waitingRoom.write('ravi', [takenBack, unsent]);
  await leave('expiry');

  signIn('ines');
  expect([waitingRoom.read('ines'), await areMessagesSent(1000)]).toEqual([[], true]);
  await leave('sign-out');

  signIn('ravi');
  expect([waitingRoom.read('ravi'), await areMessagesSent(1000)]).toEqual([[takenBack, unsent], false]);
  await leave('sign-out');
  signIn('ravi');
  expect([waitingRoom.read('ravi'), await areMessagesSent(1000)]).toEqual([[takenBack], true]);
  await leave('deletion');
  expect(waitingRoom.read('ravi')).toEqual([]);
});

test('whoever signs out waits a while for a message on its way', async () => {
  signIn('ravi');
  const sending = { id: 'a', written: { message: { status: 'sending' } } } as WaitingMessage;
  waitingRoom.write('ravi', [sending]);
  expect(await areMessagesSent(10)).toBe(false);
  const isSent = areMessagesSent(1000);
  waitingRoom.write('ravi', []);
  expect(await isSent).toBe(true);
});
