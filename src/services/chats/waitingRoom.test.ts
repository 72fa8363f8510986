import { runResets } from '#/core/resets/sessionResets';
import type { WaitingMessage } from '#/platform/chat/types';
import { waitingRoom } from './waitingRoom';

test('what waits is kept for its writer alone, and forgotten when they sign out', async () => {
  const waiting = [{ cid: 'messaging:private-channel-1-2', draft: { text: 'Friday?' } }] as WaitingMessage[];
  waitingRoom.write('ravi', waiting);
  expect(waitingRoom.read('ines')).toEqual([]);
  expect(waitingRoom.read('ravi')).toEqual(waiting);
  await runResets('sign-out');
  expect(waitingRoom.read('ravi')).toEqual([]);
});
