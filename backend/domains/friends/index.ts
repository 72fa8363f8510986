import { accountOf, actingProfile } from '../../core/acting';
import type { Context, Domain } from '../../core/domain';
import type { Resolver } from '../../core/resolver';
import type { Friend, MutationAddFriendArgs } from '../../core/schemaTypes';
import { badRequest, forbidden } from '../../core/errors';
import { pageOf } from '../../core/lists';
import { acceptRequests } from '../chats/direct';
import { joinedChannels, viewChatRoom } from '../chats/rooms';
import { countTask } from '../credits/state';
import { bringNews } from '../notifications/news';
import { checkAgeGroup } from '../people/ages';
import { areParted, musicScore } from '../people/state';
import { isClosed, requirePerson } from '../people/view';
import { blurredPicture } from '../viewers/blurredPicture';
import {
  askedStatus,
  between,
  endFriendship,
  friendships,
  friendshipsOf,
  friendshipStatus,
  otherOf,
  type Friendship,
} from './state';

const ROOMS = 3;

/** The other person of a friendship, as a profile's list shows them. */
function friendOf(context: Context, friendship: Friendship, profileId: number) {
  const { world } = context;
  const person = requirePerson(context, otherOf(friendship, profileId));
  const viewer = actingProfile(context);
  // Friends know each other, however it began.
  const isHidden = friendship.isAnonymous && friendship.status !== 'MUTUAL' && friendship.to === profileId;
  return {
    __typename: isHidden ? 'AnonymousFriend' : 'Friend',
    ...person,
    picture: () => (isHidden ? blurredPicture(world, person.picture) : person.picture),
    profileId: person.id,
    displayName: person.name,
    chatChannels: () =>
      joinedChannels(world, person.id, 'ARTIST')
        .slice(0, ROOMS)
        .map((room) => viewChatRoom(room, context)),
    friendshipStatus: friendshipStatus(world, profileId, person.id),
    watcherFriendshipStatus: askedStatus(world, viewer, person.id),
    friendshipCreatedAt: friendship.createdAt,
    musicScore: musicScore(world, viewer, person.id),
  };
}

/** The friendship that a change is about, seen from the profile that acts. */
function subjectOf(
  context: Context,
  { profileId, friendProfileId }: { profileId: number; friendProfileId: number },
) {
  const own = actingProfile(context, profileId);
  const other = friendProfileId;
  if (own === other) throw badRequest('Nobody is their own friend');
  requirePerson(context, other);
  return { own, other, friendship: between(friendships(context.world), own, other) };
}

const addFriend: Resolver<MutationAddFriendArgs, Friend> = (_, { input }, context) => {
  const { own, other, friendship } = subjectOf(context, input);
  if (areParted(context.world, own, other)) throw forbidden('One of the two has blocked the other');
  if (friendship?.status !== 'MUTUAL') checkAgeGroup(context.world, own, other);
  if (friendship) {
    if (friendship.to === own && friendship.status !== 'MUTUAL') {
      friendship.status = 'MUTUAL';
      acceptRequests(context.world, own, other);
      bringNews(context.world, 'becameFriend', { by: own, to: other });
    }
    return friendOf(context, friendship, own);
  }
  const createdAt = context.world.clock.now().toISOString();
  countTask(context.world, own, 'PROFILE_FRIENDS');
  const request: Friendship = { from: own, to: other, status: 'PENDING', isAnonymous: false, createdAt };
  friendships(context.world).push(request);
  bringNews(context.world, 'askedForFriendship', { by: own, to: other });
  return friendOf(context, request, own);
};

export const friendsDomain: Domain = {
  name: 'friends',
  resolvers: {
    Query: {
      friends: (_, { profileId, status, ...page }, context) => {
        const own = actingProfile(context, profileId);
        const found = friendshipsOf(context.world, own, status ?? 'MUTUAL');
        return pageOf(found, page).map((friendship) => friendOf(context, friendship, own));
      },
      friendRequests: (_, { profileId, ...page }, context) => {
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
        const { own, other } = subjectOf(context, input);
        endFriendship(context.world, own, other);
        return { success: true };
      },
    },
    ProfileStatistics: {
      friends: ({ profileId }, _args, context) => {
        const { showFriendsCount } = requirePerson(context, profileId);
        const isShown = showFriendsCount || accountOf(context).profileIds.includes(profileId);
        return isShown ? friendshipsOf(context.world, profileId, 'MUTUAL').length : 0;
      },
    },
    PublicProfile: {
      friends: ({ id }: { id: number }, page, context) =>
        pageOf(
          friendshipsOf(context.world, id, 'MUTUAL').filter((one) => !isClosed(context, otherOf(one, id))),
          page,
        ).map((friendship) => friendOf(context, friendship, id)),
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
