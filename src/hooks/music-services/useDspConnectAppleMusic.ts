import { DspConnectionProvider, useDspConnectAppleMusicMutation } from '#/api/oblune/graphql/generated';
import { isObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { LoggerService } from '#/core/logger/LoggerService';
import { useInvalidateUserDspConnections } from '#/hooks/invalidation/useInvalidations';
import { getTranslation } from '#/localization/translator';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { showErrorToast, showSuccessToast } from '#/services/toast/systemToasts';

const provider = DspConnectionProvider.AppleMusic;

interface Outcome {
  connected(): void;
  failed(reason: 'success_false' | 'mutation_failed'): void;
}

/** Hands the person's Apple Music token to the backend. */
function useConnect({ connected, failed }: Outcome) {
  const invalidateConnections = useInvalidateUserDspConnections();
  return useDspConnectAppleMusicMutation({
    onSuccess() {
      invalidateConnections();
      connected();
    },
    onError(error) {
      LoggerService.warn('Failed to connect Apple Music DSP', { error });
      failed(isObluneHttpError(error) ? 'success_false' : 'mutation_failed');
    },
  });
}

/** Tells the person how it ended. */
export const useDspConnectAppleMusic = () =>
  useConnect({
    connected() {
      Analytics.trackEvent(AnalyticsEvent.DSP_CONNECT_SUCCEEDED, { provider });
      showSuccessToast(getTranslation('dsp.connectBanner.connectSuccess'));
    },
    failed(reason) {
      Analytics.trackEvent(AnalyticsEvent.DSP_CONNECT_FAILED, { provider, reason });
      showErrorToast(getTranslation('common.errors.tryAgain'));
    },
  });

/** The same, without a word to the person. */
export const useDspConnectAppleMusicSilent = () =>
  useConnect({
    connected: () => Analytics.trackEvent(AnalyticsEvent.DSP_SILENT_REFRESH_SUCCEEDED, { provider }),
    failed: (reason) => Analytics.trackEvent(AnalyticsEvent.DSP_SILENT_REFRESH_FAILED, { provider, reason }),
  });
