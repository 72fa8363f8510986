import {
  DspConnectionStatus,
  DspDisconnectDocument,
  type DspDisconnectMutationVariables,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import {
  useInvalidateDspRelatedQueries,
  useInvalidateUserDspConnections,
} from '#/hooks/invalidation/useInvalidations';
import { showConnection } from '#/hooks/music-services/showConnection';
import { useChange } from '#/hooks/query/useChange';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

/** Removes a connection, and with it what only connected people see. */
export function useDspDisconnect() {
  const invalidateConnections = useInvalidateUserDspConnections();
  const invalidateDependents = useInvalidateDspRelatedQueries();

  const [disconnect, isPending] = useChange((variables: DspDisconnectMutationVariables) => ({
    of: variables.input.provider,
    input: variables,
    isRepeatable: true,
    async send(request) {
      await obluneFetch(DspDisconnectDocument, variables, request)();
      showConnection(variables.input.provider, DspConnectionStatus.NOT_CONNECTED);
    },
    refresh() {
      invalidateConnections();
      invalidateDependents();
    },
  }));
  return {
    isPending,
    async mutateAsync(variables: DspDisconnectMutationVariables) {
      await disconnect(variables);
      Analytics.trackEvent(AnalyticsEvent.DSP_DISCONNECTED, { provider: variables.input.provider });
    },
  };
}
