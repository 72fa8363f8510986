import { MEDIA } from '../../core/files';
import { readSeeds } from '../../core/seeds';
import { worldState, type World } from '../../core/world';
import { CITIES } from './cities';
import { BLOCKED_BY_MODERATOR, demoIdOf, FANS, PEOPLE, RELATIONS, type PersonSeed } from './seeds';

export interface City {
  key: string;
  name: string;
  longName: string;
  country: { isoCode: string; emoji: string; name: string };
}

/** Everything that is stored of a profile; what depends on the viewer is worked out when it is asked for. */
export interface Person {
  id: number;
  uuid: string;
  isArtist: boolean;
  /** One of the many of whom little is known: found by name, never proposed to anybody. */
  isFan: boolean;
  name: string;
  handle: string;
  /** What they hand out in invitations; it stays when they rename themselves. */
  referralCode: string;
  avatarColourMix: number;
  description: string;
  pictures: string[];
  /** Those of them that the check refused. */
  refusedPictures: string[];
  picture: string | null;
  cover: string | null;
  coverColour: string | null;
  birthday: string | null;
  gender: PersonSeed['gender'] | null;
  city: City | null;
  personalStatus: { setAt: string; displayText: string } | null;
  isOnline: boolean;
  isVerified: boolean;
  /** They have deleted their account. What they wrote stays, without them. */
  isDeleted: boolean;
  roleLevel: 'ADMIN' | 'MODERATOR' | null;
  socialMedia: Record<'website' | 'instagram' | 'twitter' | 'tiktok' | 'snapchat', string | null>;
  /** What others may see. */
  showAge: boolean;
  showFriendsCount: boolean;
  showLocation: boolean;
}

interface PeopleState {
  byId: Map<number, Person>;
  /** Pairs "follower:followed". */
  follows: Set<string>;
  /** How many more follow somebody than can be listed. */
  moreFollowers: Map<number, number>;
  /** Pairs "blocker:blocked", the newest last. */
  blocks: Set<string>;
  /** How alike two tastes are, by pair "one:other", where it isn't random. */
  scores: Map<string, number>;
}

const art = readSeeds<{ file: string; colour: string }[]>(MEDIA, 'art');
/** The main colour of each picture of the art kit, by its file. */
export const artColours = new Map(art.map(({ file, colour }) => [file, colour]));

export const cityOf = (key: string): City => {
  const { name, region, country } = CITIES[key]!;
  return {
    key,
    name: `${name}, ${region}, ${country.name}`,
    longName: `${name}, ${region}, ${country.name}`,
    country,
  };
};

const NO_LINKS = { website: null, instagram: null, twitter: null, tiktok: null, snapchat: null };

const uuidOf = (id: number) => `00000000-0000-4000-8000-${String(id).padStart(12, '0')}`;

/** Somebody of whom nothing is known but a name. */
export const namedPerson = (
  id: number,
  { name, handle }: Pick<Person, 'name' | 'handle'>,
  more: Partial<Person> = {},
): Person => ({
  id,
  uuid: uuidOf(id),
  isArtist: false,
  isFan: false,
  name,
  handle,
  referralCode: handle.replace(/\W/g, '').toUpperCase(),
  avatarColourMix: (id * 37) % 256,
  description: '',
  pictures: [],
  refusedPictures: [],
  picture: null,
  cover: null,
  coverColour: null,
  birthday: null,
  gender: null,
  city: null,
  personalStatus: null,
  isOnline: false,
  isVerified: false,
  isDeleted: false,
  roleLevel: null,
  socialMedia: NO_LINKS,
  showAge: true,
  showFriendsCount: true,
  showLocation: true,
  ...more,
});

/** The address of a picture of the art kit, named without its ending. */
export const pictureUrl = (world: World, file: string) => `${world.origin}/files/${file}.svg`;

function seedPerson(world: World, seed: PersonSeed, id: number): Person {
  const pictures = seed.pictures.map((file) => pictureUrl(world, file));
  const { status, statusMinutesAgo: minutes = 0 } = seed;
  return namedPerson(id, seed, {
    isArtist: seed.isArtist ?? false,
    avatarColourMix: 8 + ((id * 61) % 248),
    description: seed.bio,
    pictures,
    picture: pictures[0] ?? null,
    cover: seed.cover ? pictureUrl(world, seed.cover) : null,
    coverColour: seed.cover ? (artColours.get(`${seed.cover}.svg`) ?? '#10153F') : null,
    birthday: seed.age
      ? world.clock.ago({ days: (seed.age + 0.5) * 365.25 }).slice(0, 10)
      : `${seed.born}-${seed.birthday}`,
    gender: seed.gender,
    city: cityOf(seed.city),
    personalStatus: status ? { setAt: world.clock.ago({ minutes }), displayText: status } : null,
    isOnline: seed.isOnline ?? false,
    isVerified: seed.isVerified ?? seed.isArtist ?? false,
    socialMedia: { ...NO_LINKS, ...seed.links },
  });
}

export const people = worldState((world: World): PeopleState => {
  const known = PEOPLE.map((seed) => seedPerson(world, seed, demoIdOf(seed.handle)));
  const fans = FANS.map((seed) =>
    namedPerson(demoIdOf(seed.handle), seed, { isFan: true, city: cityOf(seed.city) }),
  );
  const all = [...known, ...fans];
  const pair = (one: string, other: string) => `${demoIdOf(one)}:${demoIdOf(other)}`;

  const { follows, blocks } = RELATIONS;
  const blocksByAge = blocks.toSorted((one, other) => other.daysAgo - one.daysAgo);
  return {
    byId: new Map(all.map((person) => [person.id, person])),
    follows: new Set(
      Object.entries(follows).flatMap(([follower, followed]) =>
        followed.map((other) => pair(follower, other)),
      ),
    ),
    moreFollowers: new Map(PEOPLE.map(({ handle, moreFollowers = 0 }) => [demoIdOf(handle), moreFollowers])),
    blocks: new Set([
      ...fans.slice(-BLOCKED_BY_MODERATOR.count).map(({ handle }) => pair(BLOCKED_BY_MODERATOR.by, handle)),
      ...blocksByAge.map(({ by, blocked }) => pair(by, blocked)),
    ]),
    scores: new Map(
      PEOPLE.flatMap(({ handle, scoreWithRavi }) =>
        scoreWithRavi === undefined ? [] : [[pair('ravi.wav', handle), scoreWithRavi / 100]],
      ),
    ),
  };
});

/** Somebody who has just signed up. */
export function addPerson(world: World, { name, handle }: Pick<Person, 'name' | 'handle'>) {
  const { byId } = people(world);
  const id = Math.max(...byId.keys()) + 1;
  const freeHandle = personByHandle(world, handle) ? `${handle}${id}` : handle;
  const person = namedPerson(id, { name, handle: freeHandle }, { isOnline: true });
  // A username that somebody gave up may be taken again, a code may not.
  person.referralCode += `-${id}`;
  byId.set(id, person);
  return person;
}

/** Somebody whom the demo data names. */
export const demoPerson = (world: World, handle: string) => people(world).byId.get(demoIdOf(handle))!;

export const personByHandle = (world: World, handle: string) =>
  [...people(world).byId.values()].find((person) => person.handle === handle.replace(/^=/, ''));

/** Somebody as others may know them. */
export const asShown = (person: Person): Person => ({
  ...person,
  birthday: person.showAge ? person.birthday : null,
  city: person.showLocation ? person.city : null,
  pictures: person.pictures.filter((url) => !person.refusedPictures.includes(url)),
});

/** The stored pairs "one:other" as numbers. */
export const pairsOf = (pairs: Set<string>) =>
  [...pairs].map((pair) => pair.split(':').map(Number) as [one: number, other: number]);

/** Whether somebody can't be reached by another: they are gone, or have blocked them. */
export const isOutOfReach = (world: World, viewer: number, other: number) =>
  people(world).byId.get(other)?.isDeleted || people(world).blocks.has(`${other}:${viewer}`);

/** Whether two people have nothing to do with each other any more. */
export const areParted = (world: World, one: number, other: number) =>
  isOutOfReach(world, one, other) || isOutOfReach(world, other, one);

/** How alike two people's tastes are, from 0 to 1: the same at each start, and the same both ways. */
export function musicScore(world: World, one: number, other: number) {
  if (one === other) return 0;
  const [first, second] = [one, other].sort((a, b) => a - b);
  const known = people(world).scores.get(`${first}:${second}`);
  return known ?? Math.round((0.35 + world.random(`score ${first} ${second}`).next() * 0.62) * 100) / 100;
}
