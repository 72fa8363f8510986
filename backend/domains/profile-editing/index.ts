import { accountOf, actingProfile } from '../../core/acting';
import type { Domain } from '../../core/domain';
import { badRequest } from '../../core/errors';
import { TEXTS } from '../people/seeds';
import { requirePerson } from '../people/view';
import { answersOf, replaceAnswers, trendingFor } from './prompts';
import { checkHandle, updatePerson } from './update';

const LONGEST_STATUS = 50;

export const profileEditingDomain: Domain = {
  name: 'profile-editing',
  resolvers: {
    Query: {
      checkIsValidAccountHandle: (_, { handle }, context) => {
        const message = checkHandle(context.world, handle, accountOf(context).profileIds[0]);
        return { success: message === null, message };
      },
      prompts: (_, { cursor }) =>
        cursor ? [] : TEXTS.promptCatalogue.map((prompt, priority) => ({ ...prompt, priority })),
      trendingTracksForPrompt: (_, { promptId }, { world }) => trendingFor(world, promptId),
      personalStatusOptions: () => TEXTS.statusOptions.map((displayText) => ({ displayText })),
    },
    PublicProfile: {
      prompts: ({ id }: { id: number }, _args, { world }) => answersOf(world, id),
    },
    PublicProfilePage: {
      prompts: ({ profile }: { profile: { id: number } }, _args, { world }) => answersOf(world, profile.id),
    },
    Mutation: {
      updateProfile: (_, { input }, context) =>
        updatePerson(context, requirePerson(context, actingProfile(context, input.profileId)), input),
      updateProfilePrompts: (_, { input }, context) =>
        replaceAnswers(context.world, actingProfile(context, input.profileId), input.prompts),
      updateProfileStatus: (_, { input }, context) => {
        const displayText = input.displayText.trim();
        if (!displayText || displayText.length > LONGEST_STATUS)
          throw badRequest(`A status has 1 to ${LONGEST_STATUS} characters`);
        const person = requirePerson(context, actingProfile(context, input.profileId));
        person.personalStatus = { displayText, setAt: context.world.clock.now().toISOString() };
        return { success: true };
      },
    },
  },
};
