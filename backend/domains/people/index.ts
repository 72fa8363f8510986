import { actingProfile } from '../../core/acting';
import type { Context, Domain } from '../../core/domain';
import { badRequest, forbidden } from '../../core/errors';
import { pageOf, paginated } from '../../core/lists';
import type { MutationBlockProfileArgs } from '../../core/schemaTypes';
import { countTask } from '../credits/state';
import { friendshipStatus } from '../friends/state';
import { bringNews } from '../notifications/news';
import { areOfOneAgeGroup } from './ages';
import { setBlock } from './blocks';
import { pairsOf, people, type Person } from './state';
import { findPerson, isClosed, publicProfile, requirePerson } from './view';

const all = ({ world }: Context) => [...people(world).byId.values()];

const matches = (person: Person, query: string) =>
  `${person.name} ${person.handle}`.toLowerCase().includes(query.trim().toLowerCase());

const block =
  (isBlocked: boolean) =>
  (_: unknown, { input: { profileId, blockedProfileId } }: MutationBlockProfileArgs, context: Context) => {
    const own = actingProfile(context, profileId);
    if (blockedProfileId === own) throw badRequest('Nobody blocks themselves');
    requirePerson(context, blockedProfileId);
    setBlock(context.world, own, blockedProfileId, isBlocked);
    return { success: true };
  };

function follow(context: Context, own: number, id: number) {
  if (id === own) throw badRequest('Nobody follows themselves');
  requirePerson(context, id);
  if (isClosed(context, id)) throw forbidden('This person can’t be followed');
  const { follows } = people(context.world);
  if (!follows.has(`${own}:${id}`)) countTask(context.world, own, 'PROFILE_FOLLOW');
  follows.add(`${own}:${id}`);
  bringNews(context.world, 'followed', { by: own, to: id });
}

/** Whom a search looks through: artists, friends, or whoever else the person may get to know. */
const covers: Record<string, (person: Person, own: number, context: Context) => boolean> = {
  artists: ({ isArtist }) => isArtist,
  collectors: ({ id, isArtist }, own, { world }) =>
    !isArtist && (areOfOneAgeGroup(world, own, id) || friendshipStatus(world, own, id) === 'MUTUAL'),
  friends: ({ id }, own, { world }) => friendshipStatus(world, own, id) === 'MUTUAL',
};

/** Who somebody is can be seen even by those whom they have blocked. */
const OPEN_TO_ALL = ['publicProfile', 'publicProfilePage'];

export const peopleDomain: Domain = {
  name: 'people',
  guard(field, { profileId, authorProfileId }, context) {
    const about = authorProfileId ?? profileId;
    if (typeof about === 'number' && !OPEN_TO_ALL.includes(field) && isClosed(context, about))
      throw forbidden('This profile is closed to you');
  },
  resolvers: {
    Query: {
      publicProfile: (_, args, context) => {
        const person = findPerson(context, args);
        return person && publicProfile(person, context);
      },
      publicProfilePage: (_, { profileId }, context) => {
        const person = findPerson(context, { profileId });
        if (!person) return null;
        const { isArtist, socialMedia } = person;
        const profile = publicProfile(person, context);
        return isClosed(context, person.id)
          ? { isArtist, socialMedia: null, profile, isClosed: true }
          : { isArtist, socialMedia, profile };
      },
      publicProfiles: (_, { profileId = [], handle = [] }, context) =>
        all(context)
          .filter((person) => profileId?.includes(person.id) || handle?.includes(person.handle))
          .map((person) => publicProfile(person, context)),
      searchProfiles: (_, { query, strategy, ...page }, context) => {
        const own = actingProfile(context);
        const isCovered = covers[strategy];
        if (!isCovered) throw badRequest(`No search covers ${strategy}`);
        const found = all(context).filter(
          (person) =>
            person.id !== own &&
            !isClosed(context, person.id) &&
            matches(person, query) &&
            isCovered(person, own, context),
        );
        return pageOf(found, page).map((person) => publicProfile(person, context));
      },
      blockedProfiles: (_, { profileId, ...page }, context) => {
        const own = actingProfile(context, profileId);
        const blocked = pairsOf(people(context.world).blocks)
          .filter(([blocker]) => blocker === own)
          .map(([, id]) => requirePerson(context, id))
          .reverse();
        return paginated(blocked, page, (person) => publicProfile(person, context));
      },
      isFollowingProfile: (_, { profileId, followeeId }, { world }) =>
        people(world).follows.has(`${profileId}:${followeeId}`),
    },
    ProfileStatistics: {
      followers: ({ profileId }, _args, { world }) => {
        const { follows, moreFollowers } = people(world);
        const listed = pairsOf(follows).filter(([, followed]) => followed === profileId);
        return listed.length + (moreFollowers.get(profileId) ?? 0);
      },
      followees: ({ profileId }, _args, { world }) =>
        pairsOf(people(world).follows).filter(([follower]) => follower === profileId).length,
    },
    PublicProfile: {
      follows: ({ id }: { id: number }, { cursor, take, direction }, context) => {
        const { follows, moreFollowers } = people(context.world);
        const own = actingProfile(context);
        const ids = pairsOf(follows)
          .filter(([follower, followed]) => (direction === 'Followers' ? followed : follower) === id)
          .map(([follower, followed]) => (direction === 'Followers' ? follower : followed))
          .filter((profileId) => !isClosed(context, profileId))
          .sort((one, next) => one - next);
        // By id, so that the next page is found even when its cursor has left the list.
        const rest = ids.filter((profileId) => profileId > (cursor ?? 0));
        const data = pageOf(rest, { take }).map((profileId) => {
          const person = requirePerson(context, profileId);
          const isFollowing = follows.has(`${own}:${profileId}`);
          return { ...person, profileId, displayName: person.name, isFollowing };
        });
        const unlisted = direction === 'Followers' ? (moreFollowers.get(id) ?? 0) : 0;
        return { data, total: ids.length + unlisted };
      },
    },
    Mutation: {
      followProfile(_, { input }, context) {
        const own = actingProfile(context, input.profileId);
        input.followeeIds.forEach((id) => follow(context, own, id));
        return { success: true };
      },
      unfollowProfile(_, { input }, context) {
        const own = actingProfile(context, input.profileId);
        people(context.world).follows.delete(`${own}:${input.followeeId}`);
        return { success: true };
      },
      blockProfile: block(true),
      unblockProfile: block(false),
    },
  },
};
