import type {
  DspConnectionProvider,
  DspConnectionStatus,
  GetUserDspConnectionsQuery,
} from '#/api/oblune/graphql/generated';
import { patchQueries } from '#/core/query/showChange';

/** Shows how somebody stands with a music service from now on, until the connections have been read again. */
export const showConnection = (provider: DspConnectionProvider, status: DspConnectionStatus) =>
  patchQueries([
    {
      key: ['GetUserDspConnections'],
      update: ({ userDspConnections }: GetUserDspConnectionsQuery) => ({
        userDspConnections: {
          connections: userDspConnections.connections?.map((known) =>
            known.provider === provider && known.status !== status
              ? { ...known, status, explain: null }
              : known,
          ),
        },
      }),
    },
  ]);
