import {
  DspConnectionStatus,
  useGetUserDspConnectionsQuery,
  type GetUserDspConnectionsQuery,
} from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformDspConnection, type DspConnection } from '#/transformers/music-services/dspConnection';
import { canConnect } from './canConnect';

const NO_CONNECTIONS: DspConnection[] = [];

/** What has been connected can still be removed. */
const isOffered = ({ provider, status }: DspConnection) =>
  status !== DspConnectionStatus.NOT_CONNECTED || canConnect(provider);

const toConnections = ({ userDspConnections }: GetUserDspConnectionsQuery) =>
  userDspConnections.connections?.map(transformDspConnection).filter(isOffered) ?? NO_CONNECTIONS;

/** The music services that the user is offered, connected or not. */
export function useUserDspConnections() {
  const profileId = useActiveProfileId();
  const query = useGetUserDspConnectionsQuery(undefined, {
    enabled: profileId !== undefined,
    select: toConnections,
  });
  return { ...query, connections: query.data ?? NO_CONNECTIONS };
}
