import {
  useGetUserDspConnectionsQuery,
  type GetUserDspConnectionsQuery,
} from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformDspConnection, type DspConnection } from '#/transformers/music-services/dspConnection';

const NO_CONNECTIONS: DspConnection[] = [];

const toConnections = ({ userDspConnections }: GetUserDspConnectionsQuery) =>
  userDspConnections.connections?.map(transformDspConnection) ?? NO_CONNECTIONS;

/** The music services that the user is offered, connected or not. */
export function useUserDspConnections() {
  const profileId = useActiveProfileId();
  const query = useGetUserDspConnectionsQuery(undefined, {
    enabled: profileId !== undefined,
    select: toConnections,
  });
  return { ...query, connections: query.data ?? NO_CONNECTIONS };
}
