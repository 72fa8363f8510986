import { accountOf } from '../../core/acting';
import type { Context } from '../../core/domain';
import { notFound } from '../../core/errors';
import { Refusal } from '../../core/rest';
import type { World } from '../../core/world';
import { askedStatus } from '../friends/state';
import { asShown, musicScore, people, personByHandle, type Person } from './state';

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
    statistics: { profileId: person.id } as object,
    topChatChannels: [],
    chatRoom: null,
  };
}

export function findPerson(
  { world }: Context,
  { profileId, handle }: { profileId?: number | null; handle?: string | null },
) {
  if (profileId) return people(world).byId.get(profileId) ?? null;
  return (handle && personByHandle(world, handle)) || null;
}

export function requirePerson(context: Context, profileId: number) {
  const person = findPerson(context, { profileId });
  if (!person) throw notFound(`There is no profile ${profileId}`);
  return person;
}

/** Whom a control call is about. */
export function requirePersonByHandle(world: World, handle: string) {
  const person = personByHandle(world, handle);
  if (!person) throw new Refusal(404, 'UNKNOWN_PERSON');
  return person;
}
