import { worldState } from '../../core/world';
import { namedPerson, people, personByHandle } from './state';

const BLOCKER = 'idris';
const COUNT = 45;
const FIRST_ID = 9001;

const FIRST_NAMES = ['Bea', 'Cole', 'Dina', 'Ezra', 'Fern', 'Gus', 'Hedy', 'Ivo', 'Juno'];
const LAST_NAMES = ['Ashdown', 'Brook', 'Carver', 'Dale', 'Ember'];

/** The people that a moderator has blocked over the years: more than one page of them. */
export const blockedStrangers = worldState((world) => {
  const { byId, blocks } = people(world);
  const blocker = personByHandle(world, BLOCKER)!;
  for (let index = 0; index < COUNT; index++) {
    const id = FIRST_ID + index;
    const name = `${FIRST_NAMES[index % FIRST_NAMES.length]} ${LAST_NAMES[index % LAST_NAMES.length]}`;
    byId.set(id, namedPerson(id, { name, handle: name.replace(' ', '.').toLowerCase() }));
    blocks.add(`${blocker.id}:${id}`);
  }
  return COUNT;
});
