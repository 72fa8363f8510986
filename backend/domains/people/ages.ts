import { UsersAge } from '../../../src/transformers/profile/usersAge';
import { badRequest, businessError } from '../../core/errors';
import type { World } from '../../core/world';
import { people, type Person } from './state';

/** Somebody without a birthday counts as this old. */
export const ADULT_AGE = 18;

/** A date that doesn't exist, as 31 February, would count as one of the next month. */
const isDay = (text: string) =>
  !Number.isNaN(Date.parse(text)) && new Date(text).toISOString().slice(0, 10) === text;

const monthAndDay = (date: Date) => date.toISOString().slice(5, 10);

/** In whole years, or null without a birthday. */
export function ageOf({ birthday }: Pick<Person, 'birthday'>, now: Date) {
  if (!birthday) return null;
  const born = new Date(birthday);
  const years = now.getUTCFullYear() - born.getUTCFullYear();
  return monthAndDay(now) < monthAndDay(born) ? years - 1 : years;
}

const DAY = 86_400_000;

/** For a new one. Where somebody lives it may be a day earlier or later than here. */
export function checkBirthday(world: World, birthday: string) {
  if (!isDay(birthday)) throw badRequest('The birthday is no date');
  const ageIn = (days: number) => ageOf({ birthday }, new Date(world.clock.now().getTime() + days * DAY))!;
  const { MinimumAllowedAge: least, MaximumAllowedAge: most } = UsersAge;
  if (ageIn(1) < least || ageIn(-1) > most) throw badRequest(`People here are ${least} to ${most} years old`);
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
