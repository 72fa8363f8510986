import { actingProfile } from '../../core/acting';
import type { Domain } from '../../core/domain';
import { deletePerson } from './deletion';
import { legalFont, legalPage } from './legalPages';
import { notificationPreferences, preferencesOf } from './preferences';

export const settingsDomain: Domain = {
  name: 'settings',
  resolvers: {
    Profile: {
      notificationPreferences: ({ id }: { id: number }, _, { world }) => preferencesOf(world, id),
    },
    Mutation: {
      updateNotificationPreferences: (_, { input: { profileId, ...changes } }, context) => {
        const stored = notificationPreferences(context.world);
        const own = actingProfile(context, profileId);
        stored.set(own, { ...stored.get(own), ...changes });
        return preferencesOf(context.world, own);
      },
      deleteUserProfile: (_, { input: { profileId } }, context) => {
        deletePerson(context.world, actingProfile(context, profileId));
        return { success: true };
      },
    },
  },
  routes(server) {
    server.get<{ Params: { name: string } }>('/legal/:name', ({ params }, reply) => {
      const page = legalPage(params.name);
      return page ? reply.type('text/html').send(page) : reply.code(404).send({ error: 'NOT_FOUND' });
    });
    server.get<{ Params: { name: string } }>('/legal/fonts/:name', ({ params }, reply) => {
      const font = legalFont(params.name);
      if (!font) return reply.code(404).send({ error: 'NOT_FOUND' });
      // The app isolates the page, so even the app's own files count as cross-origin.
      return reply.header('Access-Control-Allow-Origin', '*').type('font/ttf').send(font);
    });
  },
};
