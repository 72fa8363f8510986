import { accountOf } from '../../core/acting';
import type { Context } from '../../core/domain';
import { notFound } from '../../core/errors';
import { Refusal } from '../../core/rest';
import type { World } from '../../core/world';
import { askedStatus } from '../friends/state';
import { asShown, isOutOfReach, musicScore, namedPerson, people, personByHandle, type Person } from './state';

/** Whether somebody has blocked the viewer or is gone. Nobody can hide from administrators. */
export const isClosed = ({ world, account }: Context, profileId: number) =>
  account?.roleLevel !== 'ADMIN' && isOutOfReach(world, account?.profileIds[0] ?? 0, profileId);

/** All that is left of a profile for those who are kept out; fields with resolvers answer nothing. */
const closed = ({ id, name, handle, picture, avatarColourMix, isArtist, isDeleted }: Person) => ({
  ...namedPerson(id, { name, handle }, { picture, avatarColourMix, isArtist, isDeleted }),
  isClosed: true,
  statistics: null,
});

/** A profile as the signed-in person sees it. */
export function publicProfile(person: Person, context: Context) {
  const { world } = context;
  const viewer = accountOf(context).profileIds[0] ?? 0;
  const { follows, blocks } = people(world);
  const isBlocking = blocks.has(`${viewer}:${person.id}`);
  const isBlocked = blocks.has(`${person.id}:${viewer}`);

  return {
    __typename: 'PublicProfile',
    ...(viewer === person.id ? person : asShown(person)),
    isFollowing: follows.has(`${viewer}:${person.id}`),
    blockStatus:
      isBlocking && isBlocked ? 'BIDIRECTIONAL' : isBlocking ? 'BLOCKING' : isBlocked ? 'BLOCKED_BY' : null,
    friendshipStatus: askedStatus(world, viewer, person.id),
    musicScore: musicScore(world, viewer, person.id),
    // Each count is answered by the domain that keeps it.
    statistics: { profileId: person.id } as object | null,
    topChatChannels: [],
    chatRoom: null,
    ...(isClosed(context, person.id) && closed(person)),
  };
}

export function findPerson(
  { world }: Context,
  { profileId, handle }: { profileId?: number | null; handle?: string | null },
) {
  const person = profileId ? people(world).byId.get(profileId) : handle && personByHandle(world, handle);
  return person && !person.isDeleted ? person : null;
}

export function requirePerson({ world }: Context, profileId: number) {
  const person = people(world).byId.get(profileId);
  if (!person) throw notFound(`There is no profile ${profileId}`);
  return person;
}

/** Whom a control call is about. */
export function requirePersonByHandle(world: World, handle: string) {
  const person = personByHandle(world, String(handle));
  if (!person) throw new Refusal(404, 'UNKNOWN_PERSON');
  return person;
}
