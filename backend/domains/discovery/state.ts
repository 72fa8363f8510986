import { worldState, type World } from '../../core/world';
import { between, friendships } from '../friends/state';
import { ADULT_AGE, ageOf, areOfOneAgeGroup } from '../people/ages';
import { demoIdOf, RELATIONS } from '../people/seeds';
import { areParted, musicScore, people, type Person } from '../people/state';

export interface MatchPreference {
  minAge: number | null;
  maxAge: number | null;
  gender: string[];
  countryCodes: string[];
}

interface DiscoveryState {
  /** Pairs "who skipped:who was skipped". */
  skipped: Set<string>;
  /** By profile; none before somebody has filtered the deck. */
  preferences: Map<number, MatchPreference>;
}

export const discovery = worldState((): DiscoveryState => ({ skipped: new Set(), preferences: new Map() }));

export interface Audience {
  genders?: readonly string[] | null;
  ageFrom?: number | null;
  ageTo?: number | null;
  countryCodes?: readonly string[] | null;
}

function isWanted(world: World, person: Person, { genders, ageFrom, ageTo, countryCodes }: Audience) {
  const age = ageOf(person, world.clock.now()) ?? ADULT_AGE;
  return (
    (!genders?.length || genders.includes(person.gender ?? '')) &&
    age >= (ageFrom ?? 0) &&
    age <= (ageTo ?? Infinity) &&
    (!countryCodes?.length || countryCodes.includes(person.city?.country.isoCode ?? ''))
  );
}

/** Whether the two may meet, and have no connection yet or only a request that awaits the viewer's answer. */
function isFree(world: World, viewer: number, other: number) {
  const friendship = between(friendships(world), viewer, other);
  const waitsForAnswer = friendship?.status === 'PENDING' && friendship.to === viewer;
  return (
    (!friendship || waitsForAnswer) &&
    !areParted(world, viewer, other) &&
    areOfOneAgeGroup(world, viewer, other) &&
    !discovery(world).skipped.has(`${viewer}:${other}`)
  );
}

/** Whom a profile can still get to know, the closest tastes first. */
export function strangersOf(world: World, viewer: number, audience: Audience) {
  const score = ({ id }: Person) => musicScore(world, viewer, id);
  return [...people(world).byId.values()]
    .filter((person) => !person.isArtist && !person.isFan && person.id !== viewer)
    .filter((person) => isFree(world, viewer, person.id) && isWanted(world, person, audience))
    .sort((one, other) => score(other) - score(one));
}

/** The same in the order of the deck, which is laid by hand for the person of the tour. */
export function deckOf(world: World, viewer: number, audience: Audience) {
  const strangers = strangersOf(world, viewer, audience);
  if (viewer !== demoIdOf('ravi.wav')) return strangers;
  return RELATIONS.deckOfRavi.flatMap((handle) => strangers.find(({ id }) => id === demoIdOf(handle)) ?? []);
}
