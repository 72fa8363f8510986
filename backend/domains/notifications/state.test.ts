/*
 * Checks how messages age from one visit to the next, how old ones are paged, and how pushes wait
 * for a device. The first test goes through the resolvers, with the world's clock moved by hand to
 * end a visit. The second uses sendPush and connectDevice directly.
 */
import { createWorld } from '../../core/world';
import { notificationsDomain } from '.';
import { accounts } from '../accounts/state';
import { demoPerson } from '../people/state';
import { addMessage, connectDevice, sendPush, type Age } from './state';
import type { Context } from '../../core/domain';

const { getProfileMessages, profileMessages } = notificationsDomain.resolvers!.Query!;
const { count } = notificationsDomain.resolvers!.ProfileMessages!;

const ADA = 1001;

function visit(context: Context, period: Age, cursor?: number): { id: number; message: string }[] {
  return getProfileMessages!(null, { profileId: ADA, period, cursor }, context) as never;
}

test('messages stay new until the next visit, and older pages follow without gaps', () => {
  const world = createWorld('');
  const context = { world, account: { profileIds: [ADA] } } as unknown as Context;
  const countNew = () =>
    count!(profileMessages!(null, { profileId: ADA }, context), { period: 'New' }, context);

  addMessage(world, ADA, demoPerson(world, 'ines'), { text: '{name} waved', type: 'PROFILE_FOLLOW' });
  expect(countNew()).toBeGreaterThan(0);
  expect(visit(context, 'New')[0]?.message).toBe('=ines waved');
  // During one visit a message belongs to a single period, so what is listed as new is missing
  // here. The count, however, drops to 0 as soon as the visit has begun.
  expect(visit(context, 'SevenDays').map(({ message }) => message)).not.toContain('=ines waved');
  expect(countNew()).toBe(0);

  // 60 seconds is just enough for a new visit. The next read then moves seenUntil up to the
  // previous visit, and the message passes from new to the last seven days.
  world.clock.advance(60_000);
  expect(visit(context, 'SevenDays')[0]?.message).toBe('=ines waved');

  const first = visit(context, 'Old');
  // The cursor is the id of the last message on the page before.
  const second = visit(context, 'Old', first.at(-1)!.id);
  const ids = [...first, ...second].map(({ id }) => id);
  // Holds only if the ids fall throughout and none comes twice, also across the border of the two
  // pages.
  expect(ids).toEqual([...new Set(ids)].sort((a, b) => b - a));
  expect(second.length).toBeGreaterThan(0);

  // A message is new when sent strictly after the last visit, so the clock has to move first.
  world.clock.advance(1000);
  addMessage(world, ADA, demoPerson(world, 'ines'), { text: '{name} waved back', type: 'PROFILE_FOLLOW' });
  expect(countNew()).toBe(1);
  visit(context, 'New');
  expect(countNew()).toBe(0);
});

test('a push waits for a registered device that isn’t connected, and reaches it once', () => {
  const world = createWorld('');
  const account = [...accounts(world).byId.values()].find(({ profileIds }) => profileIds.includes(ADA))!;
  accounts(world).devices.set('phone', { accountId: account.id, sid: '' });
  const received: string[] = [];
  const connect = () => connectDevice(world, 'phone', (message) => received.push((message as any).body));

  sendPush(world, ADA, { body: 'early' });
  const disconnect = connect();
  sendPush(world, ADA, { body: 'live' });
  disconnect();
  sendPush(world, ADA, { body: 'late' });
  // The first connection took "early" out of the waiting list, so this one gets "late" alone.
  connect();
  expect(received).toEqual(['early', 'live', 'late']);
});
