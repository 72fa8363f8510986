import sharp from 'sharp';

import type { Context } from '../../core/domain';
import { badRequest } from '../../core/errors';
import type { MutationUpdateProfileArgs } from '../../core/schemaTypes';
import type { World } from '../../core/world';
import { countTask } from '../credits/state';
import { findPicture } from '../media/uploads';
import { CITIES } from '../people/cities';
import { cityOf, personByHandle, type Person } from '../people/state';

const HANDLE = /^[a-z0-9_][a-z0-9._]{1,28}[a-z0-9_]$/;
const LINKS = ['website', 'instagram', 'twitter', 'tiktok', 'snapchat'] as const;
const SWITCHES = ['showAge', 'showFriendsCount', 'showLocation'] as const;

export function checkHandle(world: World, handle: string, own: number | undefined) {
  if (!HANDLE.test(handle)) return 'invalid';
  const holder = personByHandle(world, handle);
  return holder && holder.id !== own ? 'taken' : null;
}

/** The colour that a cover stands on while it loads. */
async function colourOf(world: World, url: string) {
  if (!url.startsWith(`${world.origin}/files/`)) throw badRequest('A cover has to be uploaded first');
  const source = findPicture(world, url);
  if (!source) throw badRequest('There is no such picture');
  const { r, g, b } = (await sharp(source).stats()).dominant;
  return `#${[r, g, b].map((part) => part.toString(16).padStart(2, '0')).join('')}`;
}

/** A field that is left out, or null where null has no meaning, keeps its stored value. */
export async function updatePerson(
  { world }: Context,
  person: Person,
  { displayName, handle, description, cover, city, gender, ...fields }: MutationUpdateProfileArgs['input'],
) {
  const refusal = handle && checkHandle(world, handle, person.id);
  if (refusal) throw badRequest(`This username is ${refusal}`);
  if (city && !CITIES[city.key]) throw badRequest('There is no such city');
  const coverColour = cover ? await colourOf(world, cover) : person.coverColour;

  if (description && !person.description) countTask(world, person.id, 'PROFILE_BIO');
  Object.assign(person, {
    name: displayName?.trim() || person.name,
    handle: handle || person.handle,
    description: description ?? person.description,
    cover: cover ?? person.cover,
    coverColour,
    gender: gender ?? person.gender,
    city: city ? cityOf(city.key) : city === null ? null : person.city,
    socialMedia: Object.fromEntries(
      LINKS.map((link) => [link, (fields[link] ?? person.socialMedia[link]) || null]),
    ),
    ...Object.fromEntries(SWITCHES.map((name) => [name, fields[name] ?? person[name]])),
  });
  return { success: true };
}
