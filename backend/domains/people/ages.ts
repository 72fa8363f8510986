import { businessError } from '../../core/errors';
import type { World } from '../../core/world';
import { people, type Person } from './state';

/** Somebody without a birthday counts as this old. */
export const ADULT_AGE = 18;

export const isDay = (text: string) => /^\d{4}-\d{2}-\d{2}$/.test(text) && !Number.isNaN(Date.parse(text));

const monthAndDay = (date: Date) => date.toISOString().slice(5, 10);

/** In whole years, or null without a birthday. */
export function ageOf({ birthday }: Person, now: Date) {
  if (!birthday) return null;
  const born = new Date(birthday);
  const years = now.getUTCFullYear() - born.getUTCFullYear();
  return monthAndDay(now) < monthAndDay(born) ? years - 1 : years;
}

const isAdult = (world: World, id: number) =>
  (ageOf(people(world).byId.get(id)!, world.clock.now()) ?? ADULT_AGE) >= ADULT_AGE;

/** Adults and minors who don't know each other are never brought together. */
export const areOfOneAgeGroup = (world: World, one: number, other: number) =>
  isAdult(world, one) === isAdult(world, other);

export function checkAgeGroup(world: World, one: number, other: number) {
  if (!areOfOneAgeGroup(world, one, other))
    throw businessError('ChatRoomError', 'DIRECT_MESSAGE_AGE_MISMATCH', 'One is an adult, the other isn’t');
}
