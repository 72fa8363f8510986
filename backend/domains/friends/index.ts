import { actingProfile } from '../../core/acting';
import type { Context, Domain, Resolver } from '../../core/domain';
import { badRequest, forbidden } from '../../core/errors';
import { pageOf } from '../../core/lists';
import { musicScore, people } from '../people/state';
import { requirePerson } from '../people/view';
import {
  between,
  friendships,
  friendshipsOf,
  friendshipStatus,
  otherOf,
  type Friendship,
  type FriendshipStatus,
} from './state';

/** The other person of a friendship, as a profile's list shows them. */
function friendOf(context: Context, friendship: Friendship, profileId: number) {
  const { world } = context;
  const person = requirePerson(context, otherOf(friendship, profileId));
  const viewer = actingProfile(context);
  return {
    __typename: 'Friend',
    ...person,
    profileId: person.id,
    displayName: person.name,
    chatChannels: [],
    friendshipStatus: friendshipStatus(world, profileId, person.id),
    watcherFriendshipStatus: friendshipStatus(world, viewer, person.id),
    friendshipCreatedAt: friendship.createdAt,
    musicScore: musicScore(world, viewer, person.id),
  };
}

interface ListArguments {
  profileId: number;
  skip?: number;
  take?: number;
  status?: FriendshipStatus;
}

/** The friendship that a change is about, seen from the profile that acts. */
function subjectOf(context: Context, { profileId, friendProfileId }: Record<string, number>) {
  const own = actingProfile(context, profileId);
  const other = friendProfileId!;
  if (own === other) throw badRequest('Nobody is their own friend');
  requirePerson(context, other);
  return { own, other, friendship: between(friendships(context.world), own, other) };
}

const addFriend: Resolver = (_, { input }, context) => {
  const { own, other, friendship } = subjectOf(context, input);
  const { blocks } = people(context.world);
  if (blocks.has(`${other}:${own}`) || blocks.has(`${own}:${other}`)) {
    throw forbidden('One of the two has blocked the other');
  }
  if (friendship) {
    if (friendship.to === own) friendship.status = 'MUTUAL';
    return friendOf(context, friendship, own);
  }
  const createdAt = context.world.clock.now().toISOString();
  const request: Friendship = { from: own, to: other, status: 'PENDING', createdAt };
  friendships(context.world).push(request);
  return friendOf(context, request, own);
};

export const friendsDomain: Domain = {
  name: 'friends',
  resolvers: {
    Query: {
      friends: (_, { profileId, status, ...page }: ListArguments, context) => {
        const own = actingProfile(context, profileId);
        const found = friendshipsOf(context.world, own, status ?? 'MUTUAL');
        return pageOf(found, page).map((friendship) => friendOf(context, friendship, own));
      },
      friendRequests: (_, { profileId, ...page }: ListArguments, context) => {
        const own = actingProfile(context, profileId);
        const received = friendshipsOf(context.world, own, 'PENDING').filter(({ to }) => to === own);
        return pageOf(received, page).map((friendship) => friendOf(context, friendship, own));
      },
    },
    Mutation: {
      addFriend,
      ignoreFriend: (_, { input }, context) => {
        const { own, friendship } = subjectOf(context, input);
        if (friendship?.to === own && friendship.status === 'PENDING') friendship.status = 'IGNORED';
        return { success: true };
      },
      removeFriend: (_, { input }, context) => {
        const { friendship } = subjectOf(context, input);
        const all = friendships(context.world);
        if (friendship) all.splice(all.indexOf(friendship), 1);
        return { success: true };
      },
    },
    PublicProfile: {
      friends: ({ id }: { id: number }, page, context) =>
        pageOf(friendshipsOf(context.world, id, 'MUTUAL'), page).map((friendship) =>
          friendOf(context, friendship, id),
        ),
    },
    Profile: {
      friendsCount: ({ id }: { id: number }, { dateFrom, dateTo, status }, { world }) =>
        friendshipsOf(world, id, status ?? 'MUTUAL').filter(
          ({ createdAt, from }) =>
            Date.parse(createdAt) >= Date.parse(dateFrom) &&
            Date.parse(createdAt) <= Date.parse(dateTo) &&
            (status !== 'PENDING' || from !== id),
        ).length,
    },
  },
};
