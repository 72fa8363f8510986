import { useDspDisconnectMutation } from '#/api/oblune/graphql/generated';
import {
  useInvalidateDspRelatedQueries,
  useInvalidateUserDspConnections,
} from '#/hooks/invalidation/useInvalidations';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { reportFailure } from '#/services/toast/reportFailure';

/** Removes a connection, and with it what only connected people see. */
export function useDspDisconnect() {
  const invalidateConnections = useInvalidateUserDspConnections();
  const invalidateDependents = useInvalidateDspRelatedQueries();

  return useDspDisconnectMutation({
    onSuccess(_answer, { input: { provider } }) {
      Analytics.trackEvent(AnalyticsEvent.DSP_DISCONNECTED, { provider });
      invalidateConnections();
      invalidateDependents();
    },
    onError: (error, { input: { provider } }) =>
      reportFailure('Failed to disconnect DSP', { error, provider }),
  });
}
