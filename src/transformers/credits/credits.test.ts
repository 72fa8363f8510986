import type {
  AccountProductBlastFragment,
  AccountProductVuvivFragment,
  ChallengeFragment,
} from '#/api/oblune/graphql/generated';
import { transformAccountProductBlast, transformAccountProductVuviv } from './accountProducts';
import { getActiveTask, getOpenDay, transformDailyRewardsChallenge } from './challenge';

const settings = { allowance: 1, periodicity: 'Day', recipients: 10 };
const blast = (...prices: [recipients: number, price: number][]) =>
  transformAccountProductBlast({
    action: 'Purchase',
    remainingActivations: 0,
    settings,
    prices: prices.map(([recipients, price]) => ({ recipients, price })),
  } as AccountProductBlastFragment)!;
const vuviv = (more: object, ...prices: [seconds: number, price: number][]) =>
  transformAccountProductVuviv({
    action: 'Gift',
    remainingActivations: 0,
    refresh: { ...settings, durationInSeconds: 90 },
    prices: prices.map(([durationInSeconds, price]) => ({ durationInSeconds, price })),
    ...more,
  } as unknown as AccountProductVuvivFragment)!;

test('a Blast’s prices rise with the number of people; of two for the same number the last holds', () => {
  const product = blast([50, 80], [10, 20], [25, 45], [10, 18]);
  expect(Object.entries(product.prices)).toEqual([
    ['10', 18],
    ['25', 45],
    ['50', 80],
  ]);
  expect(product).toMatchObject({ action: 'Purchase', lowestPrice: 18 });
  expect(blast().lowestPrice).toBeUndefined();
});

test('a Vuviv keeps the backend’s order and says how long it lasts', () => {
  const product = vuviv(
    { startsAt: '2026-01-02T12:00:00Z', endsAt: '2026-01-02T12:10:00Z' },
    [1800, 30],
    [600, 40],
    [90, 35],
  );
  expect(Object.keys(product.prices)).toEqual(['30m', '10m', '1.5m']);
  expect(product).toMatchObject({
    action: undefined,
    fullDuration: 600,
    lowestPrice: 30,
    formattedDurationAtLowestPrice: '1min',
    refresh: { formattedDuration: '1min' },
  });
  expect(vuviv({ startsAt: '2026-01-02T12:00:00Z' }).fullDuration).toBeUndefined();
});

test('the open day is the first that isn’t claimed, in the order of days', () => {
  const day = (position: number, state?: string) => ({ position, reward: state ? { state } : null });
  const challenge = (...tasks: object[]) =>
    transformDailyRewardsChallenge({ tasks } as unknown as ChallengeFragment);

  expect(getActiveTask(challenge(day(3), day(1, 'CLAIMED'), day(2, 'UNCLAIMED')))?.position).toBe(2);
  expect(getActiveTask(challenge(day(1, 'CLAIMED')))).toBeUndefined();
  expect(getActiveTask(null)).toBeUndefined();
});

test.each([
  ['here', '2026-01-02T12:00:00'],
  // Where this runs, it was the day before.
  ['before a journey west', '2026-01-02T06:00:00+20:00'],
])('a day that was claimed today %s keeps the next one closed until midnight', (_, claimedAt) => {
  const claimed = { state: 'CLAIMED', claimedAt };
  const week = transformDailyRewardsChallenge({
    tasks: [
      { position: 1, reward: claimed },
      { position: 2, reward: { state: 'UNCLAIMED' } },
    ],
  } as unknown as ChallengeFragment);
  expect(getOpenDay(week, new Date('2026-01-02T00:00:00').getTime())).toBeUndefined();
  expect(getOpenDay(week, new Date('2026-01-03T00:00:00').getTime())?.position).toBe(2);
});
