import type { Context } from '../../core/domain';
import { createWorld } from '../../core/world';
import { setBlock } from '../people/blocks';
import { people } from '../people/state';
import { writeTo } from './direct';
import { channelById } from './state';

const RAVI = 1001;
const INES = 1002;

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test.each([
  { isBlocked: false, writes: 'an answer' },
  { isBlocked: true, writes: 'nothing to whoever has blocked them meanwhile' },
])('somebody who is written to writes $writes', async ({ isBlocked }) => {
  const world = createWorld('');
  people(world).byId.get(RAVI)!.isVerified = true;
  const context = { world, account: { profileIds: [RAVI] } } as unknown as Context;
  const request = { profileId: RAVI, recipientProfileId: INES, message: 'Hi' };
  const { messages } = channelById(world, writeTo(context, request).channelId)!;
  const before = messages.length;
  setBlock(world, RAVI, INES, isBlocked);
  await jest.advanceTimersByTimeAsync(5000);
  expect(messages.length > before).toBe(!isBlocked);
});
