import { worldState, type World } from '../../core/world';
import { NO_LINKS, people, personByHandle, type Person } from '../people/state';

const BLOCKER = 'idris';
const COUNT = 45;
const FIRST_ID = 9001;

const FIRST_NAMES = ['Bea', 'Cole', 'Dina', 'Ezra', 'Fern', 'Gus', 'Hedy', 'Ivo', 'Juno'];
const LAST_NAMES = ['Ashdown', 'Brook', 'Carver', 'Dale', 'Ember'];

const stranger = (world: World, index: number): Person => {
  const id = FIRST_ID + index;
  const firstName = FIRST_NAMES[index % FIRST_NAMES.length]!;
  const lastName = LAST_NAMES[index % LAST_NAMES.length]!;
  return {
    id,
    uuid: `00000000-0000-4000-8000-${String(id).padStart(12, '0')}`,
    isArtist: false,
    name: `${firstName} ${lastName}`,
    handle: `${firstName}.${lastName}`.toLowerCase(),
    avatarColourMix: world.random(`stranger ${id}`).integer(8, 255),
    description: '',
    pictures: [],
    picture: null,
    cover: null,
    coverColour: null,
    birthday: null,
    gender: null,
    city: null,
    personalStatus: null,
    isOnline: index % 7 === 0,
    isVerified: false,
    roleLevel: null,
    socialMedia: NO_LINKS,
  };
};

/** The people that a moderator has blocked over the years: more than one page of them. */
export const blockedStrangers = worldState((world) => {
  const { byId, blocks } = people(world);
  const blocker = personByHandle(world, BLOCKER)!;
  for (let index = 0; index < COUNT; index++) {
    const person = stranger(world, index);
    byId.set(person.id, person);
    blocks.add(`${blocker.id}:${person.id}`);
  }
  return COUNT;
});
