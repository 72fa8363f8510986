import { creditsDomain } from '.';
import type { Context } from '../../core/domain';
import { createWorld } from '../../core/world';
import { addPerson } from '../people/state';
import { hasClaimedToday, purseOf } from './state';

test('a won Vuviv stays open, and keeps its day open, until it has started', () => {
  const world = createWorld('');
  const { id } = addPerson(world, { name: 'Lena', handle: 'lena' });
  const context = { world, account: { id, profileIds: [id] } } as unknown as Context;
  const { reportChallengeAction, activateProfileProductVuviv } = creditsDomain.resolvers!.Mutation!;
  const report = () =>
    reportChallengeAction!(null, { input: { profileId: id, actionType: 'CONFIRM_SIGN_IN' } }, context);
  const claimed = () => purseOf(world, id).week.filter(({ claimedAt }) => claimedAt).length;
  const { rewardId } = purseOf(world, id).week[2]!;
  const start = () => (activateProfileProductVuviv!(null, { input: { rewardId } }, context) as any).success;

  expect(start()).toBe(false);
  for (const days of [1, 2, 2, 2]) {
    report();
    report();
    expect(claimed()).toBe(days);
    world.clock.advance(24 * 60 * 60 * 1000);
  }
  expect([start(), start()]).toEqual([true, false]);
  expect([claimed(), hasClaimedToday(world, purseOf(world, id))]).toEqual([3, true]);
});
