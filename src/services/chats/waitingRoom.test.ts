import { runResets } from '#/core/resets/sessionResets';
import type { WaitingMessage } from '#/platform/chat/types';
import { hasWaitingMessages, waitingRoom } from './waitingRoom';

test('what waits is kept for its writer alone, and forgotten when they sign out', async () => {
  const waiting = [
    { cid: 'messaging:private-channel-1-2', message: { status: 'sending' }, draft: { text: 'Friday?' } },
  ] as WaitingMessage[];
  waitingRoom.write('ravi', waiting);
  await runResets('expiry');
  expect(waitingRoom.read('ravi')).toEqual(waiting);
  expect(waitingRoom.read('ines')).toEqual([]);
  expect(waitingRoom.read('ravi')).toEqual([]);
  waitingRoom.write('ravi', waiting);
  expect(hasWaitingMessages()).toBe(true);
  await runResets('sign-out');
  expect(waitingRoom.read('ravi')).toEqual([]);
  expect(hasWaitingMessages()).toBe(false);
});
