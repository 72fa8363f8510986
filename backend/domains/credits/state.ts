import type { ProductActivateAction, ProfileTaskType } from '../../core/schemaTypes';
import { worldState, type World } from '../../core/world';
import { demoHandleOf } from '../people/seeds';
import { CREDITS, type CreditAccountSeed, type ProductSeed } from './seeds';

interface Product {
  action: ProductActivateAction;
  left: number;
  refreshAt: Date | null;
}

interface Day {
  rewardId: number;
  /** The day's sign-in was reported. */
  isWon: boolean;
  /** By the phone's clock at that time. A Blast or a Vuviv is claimed once it has started. */
  claimedAt: string | null;
}

export interface Purse {
  credits: number;
  everReceived: number;
  tastemaker: { balance: number; everReceived: number | null } | null;
  card: CreditAccountSeed['card'];
  progress: Partial<Record<ProfileTaskType, number>> | null;
  checklist: CreditAccountSeed['checklist'] | null;
  week: Day[];
  /** How far the person's clock is ahead of UTC, in minutes. */
  utcOffset: number;
  /** The last date on the person's phone whose reward was claimed. A journey brings no date back. */
  claimedOn: string;
  invited: number;
  blast: Product;
  vuviv: Product & { startsAt: Date | null; endsAt: Date | null };
}

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;
const FIRST_REWARD = 900_000;

/** Whoever's wall brings a buyer earns this share of the price. */
const TASTEMAKER_SHARE = 0.05;

const NEWCOMER: CreditAccountSeed = {
  balance: 0,
  everReceived: 0,
  tastemaker: null,
  card: { type: 'InitialEarnCard', currentProgress: 0, targetProgress: 20 },
  progress: {},
  claimedDays: 0,
  lastClaimDaysAgo: null,
  invited: 0,
  blast: { action: 'Allowance', left: 1, refreshInMinutes: 10_080 },
  vuviv: { action: 'Allowance', left: 1, refreshInMinutes: 10_080 },
};

const purses = worldState(() => ({ byProfile: new Map<number, Purse>(), lastReward: FIRST_REWARD }));

const newWeek = (world: World): Day[] =>
  CREDITS.week.map(() => ({ rewardId: ++purses(world).lastReward, isWon: false, claimedAt: null }));

function createPurse(world: World, seed: CreditAccountSeed): Purse {
  const now = world.clock.now().getTime();
  const inMinutes = (minutes: number | null | undefined) =>
    minutes === null || minutes === undefined ? null : new Date(now + minutes * MINUTE);
  const product = ({ action, left, refreshInMinutes }: ProductSeed): Product => ({
    action,
    left,
    refreshAt: inMinutes(refreshInMinutes),
  });
  const { startedMinutesAgo, endsInMinutes } = seed.vuviv;
  return {
    credits: seed.balance,
    everReceived: seed.everReceived,
    tastemaker: seed.tastemaker && { ...seed.tastemaker },
    card: { ...seed.card },
    progress: seed.progress && { ...seed.progress },
    checklist: seed.checklist ? { ...seed.checklist } : null,
    week: newWeek(world).map((day, place) => {
      const daysAgo = (seed.lastClaimDaysAgo ?? 0) + seed.claimedDays - 1 - place;
      return place < seed.claimedDays
        ? { ...day, claimedAt: new Date(now - daysAgo * DAY).toISOString() }
        : day;
    }),
    utcOffset: -world.clock.now().getTimezoneOffset(),
    claimedOn: '',
    invited: seed.invited,
    blast: product(seed.blast),
    vuviv: {
      ...product(seed.vuviv),
      startsAt: inMinutes(startedMinutesAgo === undefined ? null : -startedMinutesAgo),
      endsAt: inMinutes(endsInMinutes),
    },
  };
}

/** Each week brings the free starts back. */
function refresh(world: World, product: Product, allowance: number) {
  const now = world.clock.now().getTime();
  if (!product.refreshAt || product.action === 'Disabled') return;
  while (product.refreshAt.getTime() <= now) {
    product.left = allowance;
    product.action = 'Allowance';
    product.refreshAt = new Date(product.refreshAt.getTime() + 7 * DAY);
  }
}

export function purseOf(world: World, profileId: number): Purse {
  const { byProfile } = purses(world);
  const purse =
    byProfile.get(profileId) ?? createPurse(world, CREDITS.accounts[demoHandleOf(profileId)] ?? NEWCOMER);
  byProfile.set(profileId, purse);

  refresh(world, purse.blast, CREDITS.blast.allowance);
  refresh(world, purse.vuviv, CREDITS.vuviv.allowance);
  const isWeekOver = purse.week.every(({ claimedAt }) => claimedAt) && !hasClaimedToday(world, purse);
  if (isWeekOver) purse.week = newWeek(world);
  return purse;
}

/** What the phone's clock shows, with its distance from UTC. */
const timeOf = ({ utcOffset }: Purse, moment: Date) =>
  new Date(moment.getTime() + utcOffset * MINUTE).toISOString().slice(0, -1) +
  (utcOffset < 0 ? '-' : '+') +
  new Date(Math.abs(utcOffset) * MINUTE).toISOString().slice(11, 16);

const dateOf = (purse: Purse, moment: Date) => timeOf(purse, moment).slice(0, 10);

export function hasClaimedToday(world: World, purse: Purse) {
  const today = dateOf(purse, world.clock.now());
  return purse.week.some(({ claimedAt }) => claimedAt && dateOf(purse, new Date(claimedAt)) === today);
}

/** The day of the week whose reward is open today. */
export const openDayOf = (world: World, purse: Purse) =>
  !hasClaimedToday(world, purse) && dateOf(purse, world.clock.now()) > purse.claimedOn
    ? purse.week.findIndex(({ claimedAt }) => !claimedAt)
    : -1;

export function claimDay(world: World, purse: Purse, day: Day) {
  day.claimedAt = timeOf(purse, world.clock.now());
  const date = day.claimedAt.slice(0, 10);
  if (date > purse.claimedOn) purse.claimedOn = date;
}

export function earnCredits(world: World, profileId: number, amount: number) {
  const purse = purseOf(world, profileId);
  purse.credits += amount;
  purse.everReceived += amount;
  if (purse.card.type !== 'InitialEarnCard') return;
  const { currentProgress, targetProgress } = purse.card;
  const progress = Math.min(targetProgress, currentProgress + amount);
  purse.card = {
    type: progress === targetProgress ? 'CompletedEarnCard' : 'InitialEarnCard',
    currentProgress: progress,
    targetProgress,
  };
}

/**
 * Takes the amount from both balances together; when they don't cover it, takes nothing and returns false.
 */
export function spendCredits(world: World, profileId: number, amount: number): boolean {
  const purse = purseOf(world, profileId);
  if (amount < 0 || purse.credits + (purse.tastemaker?.balance ?? 0) < amount) return false;
  const fromCredits = Math.min(purse.credits, amount);
  purse.credits -= fromCredits;
  if (purse.tastemaker) purse.tastemaker.balance -= amount - fromCredits;
  return true;
}

/** Somebody bought what they found on this profile's wall. */
export function earnAsTastemaker(world: World, profileId: number, price: number) {
  const purse = purseOf(world, profileId);
  const { balance, everReceived } = purse.tastemaker ?? { balance: 0, everReceived: 0 };
  const share = price * TASTEMAKER_SHARE;
  purse.tastemaker = { balance: balance + share, everReceived: (everReceived ?? 0) + share };
}

/** After the first collected release the earn page talks about the wall. */
export function noteCollected(world: World, profileId: number) {
  const purse = purseOf(world, profileId);
  purse.card = { type: 'CollectedEarnCard', earningsBalance: purse.tastemaker?.balance ?? 0 };
}

/** Counts a step of one of the earn page's tasks, and pays when its goal is reached; each ad is paid at once. */
export function countTask(world: World, profileId: number, type: ProfileTaskType) {
  const task = CREDITS.tasks.find((candidate) => candidate.type === type);
  const { progress } = purseOf(world, profileId);
  if (!task || !progress) return;
  const done = progress[type] ?? 0;
  if (done >= task.goal) return;
  progress[type] = done + 1;
  if (type === 'ADS_WATCHED' || done + 1 === task.goal) earnCredits(world, profileId, task.credits);
}
