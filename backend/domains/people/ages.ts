import { businessError } from '../../core/errors';
import type { World } from '../../core/world';
import { people, type Person } from './state';

/** Somebody without a birthday counts as this old. */
export const ADULT_AGE = 18;

/** A date that doesn't exist, as 31 February, would count as one of the next month. */
export const isDay = (text: string) =>
  !Number.isNaN(Date.parse(text)) && new Date(text).toISOString().slice(0, 10) === text;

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
