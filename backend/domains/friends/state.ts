import { worldState, type World } from '../../core/world';
import { people } from '../people/state';

export type FriendshipStatus = 'PENDING' | 'MUTUAL' | 'IGNORED';

export interface Friendship {
  /** Who asked. */
  from: number;
  to: number;
  status: FriendshipStatus;
  createdAt: string;
}

/** The newest last. */
export const friendships = worldState((world: World): Friendship[] => {
  const random = world.random('friends');
  const listeners = [...people(world).byId.values()].filter(({ isArtist }) => !isArtist);
  const made: Friendship[] = [];

  for (const { id: to } of listeners) {
    const others = random.shuffle(listeners).filter(({ id }) => id !== to && !between(made, id, to));
    others.slice(0, 5).forEach(({ id: from }, index) =>
      made.push({
        from,
        to,
        status: index < 3 ? 'MUTUAL' : 'PENDING',
        createdAt: world.clock.ago({ hours: random.integer(2, 900) }),
      }),
    );
  }
  return made.sort((one, other) => one.createdAt.localeCompare(other.createdAt));
});

export const between = (all: Friendship[], one: number, other: number) =>
  all.find(({ from, to }) => (from === one && to === other) || (from === other && to === one));

/** As one of the two sees it: who asked doesn't learn that the request was ignored. */
const statusFor = (viewer: number, { status, from }: Friendship) =>
  status === 'IGNORED' && from === viewer ? 'PENDING' : status;

export function friendshipStatus(world: World, viewer: number, other: number): FriendshipStatus | null {
  const friendship = between(friendships(world), viewer, other);
  return friendship ? statusFor(viewer, friendship) : null;
}

/** A profile's friendships of a status, the newest first. */
export const friendshipsOf = (world: World, profileId: number, status: FriendshipStatus) =>
  friendships(world)
    .filter(({ from, to }) => from === profileId || to === profileId)
    .filter((friendship) => statusFor(profileId, friendship) === status)
    .reverse();

export const otherOf = ({ from, to }: Friendship, profileId: number) => (from === profileId ? to : from);
