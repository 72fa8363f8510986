import { actingProfile } from '../../core/acting';
import type { Domain } from '../../core/domain';
import { badRequest } from '../../core/errors';
import { countryByCode } from '../people/cities';
import { requirePerson } from '../people/view';
import { cardSection } from './cards';
import { dealPeople, discovery, strangersOf } from './state';

const MATCHES = 12;

export const discoveryDomain: Domain = {
  name: 'discovery',
  resolvers: {
    Query: {
      homePage(_, { cardType, ...audience }, context) {
        const { world } = context;
        const viewer = actingProfile(context);
        if (cardType === 'CardMeetMusicMatch') {
          const genders = audience.genders ?? discovery(world).preferences.get(viewer)?.gender;
          // When there is nobody nearby, people from everywhere will do.
          const near = strangersOf(world, viewer, { ...audience, genders });
          const found = near.length > 0 ? near : strangersOf(world, viewer, { genders });
          const cards = found.slice(0, MATCHES);
          return { cards: cards.map((person) => cardSection(context, viewer, person, cardType)) };
        }
        if (cardType && cardType !== 'CardMusicMeetProfile') return { cards: [] };
        return {
          cards: dealPeople(world, viewer, audience).map((person) =>
            cardSection(context, viewer, person, 'CardMusicMeetProfile'),
          ),
        };
      },
    },
    Mutation: {
      skipFriend(_, { input: { profileId, friendProfileId } }, context) {
        const own = actingProfile(context, profileId);
        requirePerson(context, friendProfileId);
        discovery(context.world).skipped.add(`${own}:${friendProfileId}`);
        return { success: true };
      },
      updateProfileMatchPreference(_, { input }, context) {
        const { profileId, minAge = null, maxAge = null, gender, countryCodes } = input;
        if (minAge !== null && maxAge !== null && minAge > maxAge) throw badRequest('Nobody is of that age');
        discovery(context.world).preferences.set(actingProfile(context, profileId), {
          minAge,
          maxAge,
          gender: [...(gender ?? [])],
          countryCodes: [...(countryCodes ?? [])],
        });
        return { success: true };
      },
    },
    Profile: {
      matchPreference({ id }: { id: number }, _args, { world }) {
        const preference = discovery(world).preferences.get(id);
        if (!preference) return null;
        const { countryCodes, ...others } = preference;
        const countries = countryCodes.flatMap((code) => {
          const country = countryByCode(code);
          return country ? { code, name: country.name, emoji: country.emoji } : [];
        });
        return { ...others, countries };
      },
    },
  },
};
