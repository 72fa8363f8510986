import { actingProfile } from '../../core/acting';
import type { Context, Domain } from '../../core/domain';
import { notFound } from '../../core/errors';
import { pageOf, paginated } from '../../core/lists';
import { people, type Person } from './state';
import { findPerson, publicProfile } from './view';

const all = ({ world }: Context) => [...people(world).byId.values()];

const matches = (person: Person, query: string) =>
  `${person.name} ${person.handle}`.toLowerCase().includes(query.trim().toLowerCase());

/** A pair "one:other" is set or taken away; doing it twice changes nothing. */
const setPair = (pairs: Set<string>, one: number, other: number, isSet: boolean) => {
  pairs.delete(`${one}:${other}`);
  if (isSet) pairs.add(`${one}:${other}`);
  return { success: true };
};

function requirePerson(context: Context, profileId: number) {
  const person = findPerson(context, { profileId });
  if (!person) throw notFound(`There is no profile ${profileId}`);
  return person;
}

const block =
  (isBlocked: boolean) =>
  (_: unknown, { input }: any, context: Context) => {
    const { blockedProfileId, blockProfileId, profileId } = input;
    const target = blockedProfileId ?? blockProfileId;
    requirePerson(context, target);
    return setPair(people(context.world).blocks, actingProfile(context, profileId), target, isBlocked);
  };

export const peopleDomain: Domain = {
  name: 'people',
  resolvers: {
    Query: {
      publicProfile: (_, args, context) => {
        const person = findPerson(context, args);
        return person && publicProfile(person, context);
      },
      publicProfiles: (_, { profileId = [], handle = [] }, context) =>
        all(context)
          .filter((person) => profileId?.includes(person.id) || handle?.includes(person.handle))
          .map((person) => publicProfile(person, context)),
      searchProfiles: (_, { query, strategy, ...page }, context) => {
        const own = actingProfile(context);
        const found = all(context).filter(
          (person) =>
            person.id !== own && matches(person, query) && (strategy === 'artists') === person.isArtist,
        );
        return pageOf(found, page).map((person) => publicProfile(person, context));
      },
      blockedProfiles: (_, { profileId, ...page }, context) => {
        const own = actingProfile(context, profileId);
        const blocked = [...people(context.world).blocks]
          .map((pair) => pair.split(':').map(Number) as [number, number])
          .filter(([blocker]) => blocker === own)
          .map(([, id]) => requirePerson(context, id))
          .reverse();
        const { data, total } = paginated(blocked, page);
        return { data: data.map((person) => publicProfile(person, context)), total };
      },
      isFollowingProfile: (_, { profileId, followeeId }, { world }) =>
        people(world).follows.has(`${profileId}:${followeeId}`),
    },
    Mutation: {
      blockProfile: block(true),
      unblockProfile: block(false),
    },
  },
};
