import type { World } from '../../core/world';
import { asShown, people } from '../people/state';

/** How a text names somebody: by their profile, with the username that they had then. */
const MENTION = /=\[(\d+):([^\]]*)\]/g;

export const mentionedIn = (text: string) => [
  ...new Set([...text.matchAll(MENTION)].map(([, id]) => Number(id))),
];

/** A mention shows whom it leads to, whatever was sent as the handle, or was the handle then. */
export const withHandles = (world: World, text: string) =>
  text.replace(MENTION, (mention, id) => {
    const person = people(world).byId.get(Number(id));
    return person ? `=[${id}:${asShown(person).handle}]` : mention;
  });

/** The same as plain words. */
export const asRead = (world: World, text: string) => withHandles(world, text).replace(MENTION, '=$2');
