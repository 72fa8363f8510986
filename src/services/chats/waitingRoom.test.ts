import type { PrimitiveAtom } from 'jotai';

import { runResets, type ResetReason } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import type { WaitingMessage } from '#/platform/chat/types';
import { ChatExternalIdAtom } from '#/states/Chat/chatAtoms';
import { hasWaitingMessages, waitingRoom } from './waitingRoom';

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
  const unsent = { ...takenBack, id: 'b', written: { draft: { text: 'Friday?' } } } as WaitingMessage;
  waitingRoom.write('ravi', [takenBack, unsent]);
  await leave('expiry');

  signIn('ines');
  expect([waitingRoom.read('ines'), hasWaitingMessages()]).toEqual([[], false]);
  await leave('sign-out');

  signIn('ravi');
  expect([waitingRoom.read('ravi'), hasWaitingMessages()]).toEqual([[takenBack, unsent], true]);
  await leave('sign-out');
  signIn('ravi');
  expect([waitingRoom.read('ravi'), hasWaitingMessages()]).toEqual([[takenBack], false]);
});
