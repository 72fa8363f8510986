import { worldState, type World } from '../../core/world';
import { between, friendships } from '../friends/state';
import { ADULT_AGE, ageOf, areOfOneAgeGroup } from '../people/ages';
import { demoIdOf, RELATIONS } from '../people/seeds';
import { areParted, musicScore, people, type Person } from '../people/state';

interface MatchPreference {
  minAge: number | null;
  maxAge: number | null;
  gender: string[];
  countryCodes: string[];
}

interface Deck {
  /** Whom the phone holds. */
  dealt: Set<number>;
  dealtAt: number;
  isOver: boolean;
}

interface DiscoveryState {
  /** By viewer and filters. */
  decks: Map<string, Deck>;
  /** Who was on the screen, by viewer, the last one last. */
  seen: Map<number, Set<number>>;
  /** Pairs "who skipped:who was skipped". */
  skipped: Set<string>;
  /** By profile; none before somebody has filtered the deck. */
  preferences: Map<number, MatchPreference>;
}

export const discovery = worldState((): DiscoveryState => ({
  decks: new Map(),
  seen: new Map(),
  skipped: new Set(),
  preferences: new Map(),
}));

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
function deckOf(world: World, viewer: number, audience: Audience) {
  const strangers = strangersOf(world, viewer, audience);
  if (viewer !== demoIdOf('ravi.wav')) return strangers;
  return RELATIONS.deckOfRavi.flatMap((handle) => strangers.find(({ id }) => id === demoIdOf(handle)) ?? []);
}

const seenBy = (world: World, viewer: number) => {
  const { seen } = discovery(world);
  const ids = seen.get(viewer) ?? new Set<number>();
  seen.set(viewer, ids);
  return ids;
};

export function noteSeen(world: World, viewer: number, other: number) {
  const seen = seenBy(world, viewer);
  seen.delete(other);
  seen.add(other);
}

const BATCH = 8;
/** A phone asks for more people once it holds no more than these. */
const FEW = 6;
/** Pages that are read again come right after each other. */
const TOGETHER_MS = 1000;

/**
 * Every request is the same, whether the phone wants further people or reads its deck again. Then it gets
 * whoever hasn't been on its screen yet, beginning with the last one who was.
 */
export function dealPeople(world: World, viewer: number, audience: Audience) {
  const { decks } = discovery(world);
  const key = `${viewer} ${JSON.stringify(audience)}`;
  const deck = decks.get(key) ?? { dealt: new Set(), dealtAt: 0, isOver: true };
  const seen = seenBy(world, viewer);
  const last = [...seen].at(-1);
  const everybody = deckOf(world, viewer, audience);
  const isOpen = ({ id }: Person) => !seen.has(id) || id === last;
  // Whoever was seen and let pass comes again once nobody else is left.
  if (!everybody.some(isOpen)) seen.clear();
  const open = everybody.filter(isOpen);

  const now = world.clock.now().getTime();
  const held = open.filter(({ id }) => deck.dealt.has(id)).length;
  const wantsMore = !deck.isOver && (held <= FEW || now - deck.dealtAt < TOGETHER_MS);
  const dealt = wantsMore ? deck.dealt : new Set<number>();
  const batch = open.filter(({ id }) => !dealt.has(id)).slice(0, BATCH);
  batch.forEach(({ id }) => dealt.add(id));
  decks.set(key, { dealt, dealtAt: now, isOver: batch.length === 0 });
  return batch;
}
