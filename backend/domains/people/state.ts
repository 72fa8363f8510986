import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { MEDIA } from '../../core/files';
import { worldState, type World } from '../../core/world';
import { ARTISTS, CITIES, LISTENERS, type Seed } from './seeds';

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
  name: string;
  handle: string;
  avatarColourMix: number;
  description: string;
  pictures: string[];
  picture: string | null;
  cover: string | null;
  coverColour: string | null;
  birthday: string | null;
  gender: Seed['gender'] | null;
  city: City | null;
  personalStatus: { setAt: string; displayText: string } | null;
  isOnline: boolean;
  isVerified: boolean;
  roleLevel: 'ADMIN' | 'MODERATOR' | null;
  socialMedia: Record<'website' | 'instagram' | 'twitter' | 'tiktok' | 'snapchat', string | null>;
}

interface PeopleState {
  byId: Map<number, Person>;
  /** Pairs "follower:followed". */
  follows: Set<string>;
  /** Pairs "blocker:blocked", the newest last. */
  blocks: Set<string>;
}

interface ArtEntry {
  file: string;
  colour: string;
}

const art = JSON.parse(readFileSync(join(MEDIA, 'art.json'), 'utf8')) as ArtEntry[];
const colourOf = (file: string) => art.find((entry) => entry.file === file)?.colour ?? '#10153F';
const covers = art.filter(({ file }) => file.startsWith('wide/')).map(({ file }) => file);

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

const FIRST_ID = 1001;

const uuidOf = (id: number) => `00000000-0000-4000-8000-${String(id).padStart(12, '0')}`;

export const people = worldState((world: World): PeopleState => {
  const random = world.random('people');
  const year = world.clock.now().getFullYear();

  const seeded = [...LISTENERS, ...ARTISTS].map((seed, index): Person => {
    const isArtist = ARTISTS.includes(seed);
    const cover = covers[index % covers.length]!;
    const picture = `${world.origin}/files/${seed.picture}.svg`;
    const month = String(random.integer(1, 12)).padStart(2, '0');
    return {
      id: FIRST_ID + index,
      uuid: uuidOf(FIRST_ID + index),
      isArtist,
      name: seed.name,
      handle: seed.handle,
      avatarColourMix: random.integer(8, 255),
      description: seed.bio,
      pictures: [picture],
      picture,
      cover: `${world.origin}/files/${cover}`,
      coverColour: colourOf(cover),
      birthday: `${Math.min(seed.born, year - 18)}-${month}-14`,
      gender: seed.gender,
      city: cityOf(seed.city),
      personalStatus: { setAt: world.clock.ago({ hours: random.integer(1, 40) }), displayText: seed.status },
      isOnline: random.next() < 0.4,
      isVerified: isArtist || random.next() < 0.3,
      roleLevel: null,
      socialMedia: { ...NO_LINKS, instagram: isArtist ? seed.handle : null },
    };
  });

  const byId = new Map(seeded.map((person) => [person.id, person]));
  const follows = new Set<string>();
  for (const person of seeded) {
    for (const other of random.shuffle(seeded).slice(0, 8)) {
      if (other.id !== person.id) follows.add(`${person.id}:${other.id}`);
    }
  }
  return { byId, follows, blocks: new Set() };
});

/** Somebody of whom nothing is known but a name. */
export const namedPerson = (id: number, { name, handle }: Pick<Person, 'name' | 'handle'>): Person => ({
  id,
  uuid: uuidOf(id),
  isArtist: false,
  name,
  handle,
  avatarColourMix: (id * 37) % 256,
  description: '',
  pictures: [],
  picture: null,
  cover: null,
  coverColour: null,
  birthday: null,
  gender: null,
  city: null,
  personalStatus: null,
  isOnline: false,
  isVerified: false,
  roleLevel: null,
  socialMedia: NO_LINKS,
});

/** Somebody who has just signed up. */
export function addPerson(world: World, { name, handle }: Pick<Person, 'name' | 'handle'>) {
  const { byId } = people(world);
  const id = Math.max(...byId.keys()) + 1;
  const freeHandle = personByHandle(world, handle) ? `${handle}${id}` : handle;
  const person: Person = { ...namedPerson(id, { name, handle: freeHandle }), isOnline: true };
  byId.set(id, person);
  return person;
}

export const personByHandle = (world: World, handle: string) =>
  [...people(world).byId.values()].find((person) => person.handle === handle.replace(/^=/, ''));

/** The stored pairs "one:other" as numbers. */
export const pairsOf = (pairs: Set<string>) =>
  [...pairs].map((pair) => pair.split(':').map(Number) as [one: number, other: number]);

/** How alike two people's tastes are, from 0 to 1: the same at each start, and the same both ways. */
export function musicScore(world: World, one: number, other: number) {
  if (one === other) return 0;
  const [first, second] = [one, other].sort((a, b) => a - b);
  return Math.round((0.35 + world.random(`score ${first} ${second}`).next() * 0.62) * 100) / 100;
}
