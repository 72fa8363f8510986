import type {
  DspConnectionProvider,
  DspConnectionStatus,
  GetUserDspConnectionsQuery,
} from '#/api/oblune/graphql/generated';
import type { CachePatch } from '#/core/query/showChange';

/** How somebody stands with a music service from now on, until the connections have been read again. */
export const connectionPatch = (
  provider: DspConnectionProvider,
  status: DspConnectionStatus,
): CachePatch<GetUserDspConnectionsQuery> => ({
  key: ['GetUserDspConnections'],
  update: ({ userDspConnections }) => ({
    userDspConnections: {
      connections: userDspConnections.connections?.map((known) =>
        known.provider === provider && known.status !== status ? { ...known, status, explain: null } : known,
      ),
    },
  }),
});
