import { accountOf } from '../../core/acting';
import type { Domain } from '../../core/domain';
import { appleMusicRoutes, developerToken, readUserToken } from './appleMusic';
import { spotifyRoutes } from './spotify';
import { connect, connectionsOf, disconnect } from './state';
import { trackPages } from './trackPages';

export const musicServicesDomain: Domain = {
  name: 'music-services',
  resolvers: {
    Query: {
      userDspConnections: (_, _args, context) => ({
        connections: connectionsOf(context.world, accountOf(context).id),
      }),
    },
    Mutation: {
      generateAppleMusicDeveloperToken: (_, _args, { world }) => ({ token: developerToken(world) }),
      dspConnectAppleMusic: (_, { input: { userToken } }, context) => {
        const { world } = context;
        const token = readUserToken(world, userToken);
        return {
          success: token !== null && connect(world, accountOf(context).id, 'AppleMusic', token.validUntil),
        };
      },
      dspDisconnect: (_, { input: { provider } }, context) => ({
        success: provider !== 'Unknown' && disconnect(context.world, accountOf(context).id, provider),
      }),
    },
  },
  routes(server, world) {
    spotifyRoutes(server, world);
    appleMusicRoutes(server, world);
    trackPages(server, world);
  },
};
