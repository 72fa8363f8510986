import { creditsDomain } from '.';
import type { Context } from '../../core/domain';
import { createWorld } from '../../core/world';
import { privateChannelId } from '../chats/seeds';
import { channelById } from '../chats/state';
import { addPerson, demoPerson } from '../people/state';
import { hasClaimedToday, purseOf } from './state';

const { activateProductBlast, activateProfileProductVuviv, reportChallengeAction } =
  creditsDomain.resolvers!.Mutation!;

test('a won Vuviv stays open, and keeps its day open, until it has started', () => {
  const world = createWorld('');
  const { id } = addPerson(world, { name: 'Lena', handle: 'lena' });
  const context = { world, account: { id, profileIds: [id] } } as unknown as Context;
  const report = () =>
    reportChallengeAction!(null, { input: { profileId: id, actionType: 'CONFIRM_SIGN_IN' } }, context);
  const claimed = () => purseOf(world, id).week.filter(({ claimedAt }) => claimedAt).length;
  const { rewardId } = purseOf(world, id).week[2]!;
  const start = (creditAmount?: number) =>
    (activateProfileProductVuviv!(null, { input: { rewardId, creditAmount } }, context) as any).success;

  expect(start()).toBe(false);
  for (const days of [1, 2, 2, 2]) {
    report();
    report();
    expect(claimed()).toBe(days);
    world.clock.advance(24 * 60 * 60 * 1000);
  }
  // A price would say how long it lasts.
  expect([start(120), start(), start()]).toEqual([false, true, false]);
  expect([claimed(), hasClaimedToday(world, purseOf(world, id))]).toEqual([3, true]);
});

test('each date is paid once, at the midnight of the phone, and a journey west brings none back', () => {
  const world = createWorld('');
  const { id } = addPerson(world, { name: 'Lena', handle: 'lena' });
  const claimAt = (moment: string, hoursAhead: number) => {
    world.clock.advance(Date.parse(moment) - world.clock.now().getTime());
    const account = { id, profileIds: [id] };
    const context = { world, account, utcOffset: hoursAhead * 60 } as unknown as Context;
    const input = { profileId: id, actionType: 'CONFIRM_SIGN_IN' as const };
    const { success } = reportChallengeAction!(null, { input }, context) as any;
    return [success, purseOf(world, id).week.filter(({ claimedAt }) => claimedAt).length];
  };
  expect(claimAt('2026-12-24T10:59Z', 13)).toEqual([true, 1]);
  expect(claimAt('2026-12-24T11:00Z', 13)).toEqual([true, 2]);
  expect(claimAt('2026-12-24T11:01Z', 13)).toEqual([false, 2]);
  expect(claimAt('2026-12-25T12:00Z', -8)).toEqual([false, 2]);
});

test('a Blast reaches people, again and again, and costs what it says', () => {
  const world = createWorld('');
  const sender = demoPerson(world, 'ravi.wav');
  const context = { world, account: { id: 1, profileIds: [sender.id] } } as unknown as Context;
  const received = (handle: string) =>
    channelById(world, privateChannelId(sender.id, demoPerson(world, handle).id))?.messages.map(
      ({ text }) => text,
    );
  const before = purseOf(world, sender.id).credits;
  for (const message of ['Who’s in?', 'Still nobody?']) {
    const input = { message, creditAmount: 50 };
    activateProductBlast!(null, { input }, context);
  }
  expect(received('wren')).toEqual(['Who’s in?', 'Still nobody?']);
  expect(purseOf(world, sender.id).credits).toBe(before - 100);
});
