import { useDspDisconnectMutation } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import {
  useInvalidateDspRelatedQueries,
  useInvalidateUserDspConnections,
} from '#/hooks/invalidation/useInvalidations';
import { getTranslation } from '#/localization/translator';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { showErrorToast } from '#/services/toast/systemToasts';

/** Removes a connection, and with it what only connected people see. */
export function useDspDisconnect() {
  const invalidateConnections = useInvalidateUserDspConnections();
  const invalidateDependents = useInvalidateDspRelatedQueries();

  return useDspDisconnectMutation({
    onSuccess({ dspDisconnect: { success } }, { input: { provider } }) {
      if (!success) {
        LoggerService.warn('DSP disconnect returned success=false');
        showErrorToast(getTranslation('common.errors.tryAgain'));
        return;
      }
      Analytics.trackEvent(AnalyticsEvent.DSP_DISCONNECTED, { provider });
      invalidateConnections();
      invalidateDependents();
    },
    onError(error) {
      LoggerService.warn('Failed to disconnect DSP', { error });
      showErrorToast(getTranslation('common.errors.tryAgain'));
    },
  });
}
