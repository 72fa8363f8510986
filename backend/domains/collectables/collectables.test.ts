import { collectablesDomain } from '.';
import type { Account, Context } from '../../core/domain';
import type { Resolver } from '../../core/resolver';
import { createWorld } from '../../core/world';
import { purseOf } from '../credits/state';
import { releases } from '../music/state';
import { itemOf } from '../music/view';
import { personByHandle } from '../people/state';

const { Query, Mutation } = collectablesDomain.resolvers!;

function start() {
  const world = createWorld('http://127.0.0.1');
  const own = personByHandle(world, 'ravi.wav')!.id;
  const context = { world, account: { profileIds: [own] } as Partial<Account> } as Context;
  const run = (resolver: unknown, args: object) =>
    (resolver as Resolver<object, any>)(null, args, context) as any;
  const ids = (itemId: number) => ({ itemId, itemReleaseId: releases(world).get(itemId)!.itemReleaseId });
  return {
    ids,
    check: (itemId: number) => run(Query!.checkProfileItem, ids(itemId)),
    buy: (itemId: number, creditAmount: number, more = {}) =>
      run(Mutation!.purchaseItemRelease, { input: { ...ids(itemId), creditAmount, ...more } }),
    claim: (itemId: number) => run(Mutation!.claimItemRelease, { input: ids(itemId) }),
    hang: (itemId: number, position: number) =>
      run(Mutation!.gridAddItemRelease, { input: { itemReleaseId: ids(itemId).itemReleaseId, position } }),
    wall: (): number[] =>
      run(Query!.grid, { profileId: own }).vinyls.map(({ itemId }: { itemId: number }) => itemId),
    credits: () => purseOf(world, own).credits,
    earned: (id: number) => purseOf(world, id).tastemaker?.balance ?? 0,
    seconds: (itemId: number) =>
      (itemOf(world, releases(world).get(itemId)!) as any).content({}, context).duration,
  };
}

test('a purchase is paid once, and can then be supported further and hung on the wall', () => {
  const { check, buy, hang, credits } = start();
  const before = credits();
  expect(() => hang(2022, 13)).toThrow('collected');
  expect(() => buy(2022, 5)).toThrow('less than');
  expect(() => buy(2022, 100_000)).toThrow('credits');
  expect(check(2022)).toMatchObject({ status: 'Available', amountSpent: 0 });

  buy(2022, 10);
  buy(2022, 20);
  expect([check(2022).status, check(2022).amountSpent, before - credits()]).toEqual(['SupportMore', 30, 30]);
  expect(hang(2022, 13)).toEqual({ success: true });
  expect(() => hang(2016, 13)).toThrow('no such places');
});

test('only a wall on which a release hangs is paid for bringing its buyer', () => {
  const { buy, earned } = start();
  const walls = [1002, 1003];
  const before = walls.map(earned);
  walls.forEach((originGrid) => buy(2022, 20, { originGrid }));
  expect(walls.map((id, place) => earned(id) - before[place]!)).toEqual([1, 0]);
});

test('a wall plays in its order, including what was added last', () => {
  const { hang, wall } = start();
  const before = wall();
  hang(2016, 13);
  expect(wall()).toEqual([...before.slice(0, 13), 2016, ...before.slice(13)]);
});

test('whoever buys an album hears its tracks in full', () => {
  const { check, buy, seconds } = start();
  const [PREVIEWED, NOT_SOLD, TAKEN_DOWN] = [2003, 2014, 2023];
  const look = () => [PREVIEWED, NOT_SOLD, TAKEN_DOWN].map((id) => `${check(id).status} ${seconds(id)}`);
  expect(look()).toEqual(['Available 30', 'PreviewOnly 30', 'Unavailable 145']);
  buy(3002, 45);
  buy(3004, 50);
  expect(look()).toEqual(['SupportMore 168', 'Collected 133', 'Unavailable 145']);
});

test('an album is bought with the artwork that was chosen', () => {
  const { check, buy } = start();
  const [, second] = check(3001).options;
  expect(buy(3001, 60, { itemReleaseId: second.itemReleaseId }).itemReleaseId).toBe(second.itemReleaseId);
});

test('a free release can be claimed once, and one that is not on sale not at all', () => {
  const { check, buy, claim } = start();
  claim(2011);
  expect(check(2011).status).toBe('Collected');
  expect(() => claim(2011)).toThrow('not on sale');
  expect(() => buy(2023, 100)).toThrow('not on sale');
});

test('the suggested amount makes the listener the top collector', () => {
  const { check } = start();
  for (const itemId of [2001, 2006, 2015]) {
    const { options, amountSpent, topSupporter } = check(itemId);
    const { amount } = options[0].priceOptions.find(({ type }: { type: string }) => type === 'Suggested');
    expect(amountSpent + amount).toBeGreaterThan(topSupporter.amountSpent);
  }
});
