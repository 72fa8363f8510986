import { worldState, type World } from '../../core/world';
import { demoIdOf, RELATIONS } from '../people/seeds';

export type FriendshipStatus = 'PENDING' | 'MUTUAL' | 'IGNORED';

export interface Friendship {
  /** Who asked. */
  from: number;
  to: number;
  status: FriendshipStatus;
  /** Whoever is asked doesn't learn by whom. */
  isAnonymous: boolean;
  createdAt: string;
}

/** The newest last. */
export const friendships = worldState((world: World): Friendship[] =>
  RELATIONS.friendships
    .toSorted((one, other) => other.daysAgo - one.daysAgo)
    .map(({ from, to, status, daysAgo, anonymous = false }) => ({
      from: demoIdOf(from),
      to: demoIdOf(to),
      status,
      isAnonymous: anonymous,
      createdAt: world.clock.ago({ days: daysAgo }),
    })),
);

export const between = (all: Friendship[], one: number, other: number) =>
  all.find(({ from, to }) => (from === one && to === other) || (from === other && to === one));

export function endFriendship(world: World, one: number, other: number) {
  const all = friendships(world);
  const friendship = between(all, one, other);
  if (friendship) all.splice(all.indexOf(friendship), 1);
}

/** As one of the two sees it: whoever asked doesn't learn that the request was ignored. */
const statusFor = (viewer: number, { status, from }: Friendship) =>
  status === 'IGNORED' && from === viewer ? 'PENDING' : status;

export function friendshipStatus(world: World, viewer: number, other: number): FriendshipStatus | null {
  const friendship = between(friendships(world), viewer, other);
  return friendship ? statusFor(viewer, friendship) : null;
}

/** As a profile tells it: a request shows to whoever made it, and to nobody else. */
export function askedStatus(world: World, viewer: number, other: number) {
  const friendship = between(friendships(world), viewer, other);
  const status = friendship ? statusFor(viewer, friendship) : null;
  return status === 'PENDING' && friendship?.to === viewer ? null : status;
}

/** A profile's friendships of a status, the newest first. */
export const friendshipsOf = (world: World, profileId: number, status: FriendshipStatus) =>
  friendships(world)
    .filter(({ from, to }) => from === profileId || to === profileId)
    .filter((friendship) => statusFor(profileId, friendship) === status)
    .reverse();

export const otherOf = ({ from, to }: Friendship, profileId: number) => (from === profileId ? to : from);
