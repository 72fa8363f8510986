import { DspConnectionProvider, useDspConnectAppleMusicMutation } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { useInvalidateUserDspConnections } from '#/hooks/invalidation/useInvalidations';
import { getTranslation } from '#/localization/translator';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { showErrorToast, showSuccessToast } from '#/services/toast/systemToasts';

const provider = DspConnectionProvider.AppleMusic;

/** Hands the person's Apple Music token to the backend, and tells the person how that ended. */
export function useDspConnectAppleMusic() {
  const invalidateConnections = useInvalidateUserDspConnections();
  const fail = (reason: string) => {
    Analytics.trackEvent(AnalyticsEvent.DSP_CONNECT_FAILED, { provider, reason });
    showErrorToast(getTranslation('common.errors.tryAgain'));
  };

  return useDspConnectAppleMusicMutation({
    onSuccess({ dspConnectAppleMusic: { success } }) {
      if (!success) {
        LoggerService.warn('Apple Music DSP connect returned success=false');
        fail('success_false');
        return;
      }
      Analytics.trackEvent(AnalyticsEvent.DSP_CONNECT_SUCCEEDED, { provider });
      invalidateConnections();
      showSuccessToast(getTranslation('dsp.connectBanner.connectSuccess'));
    },
    onError(error) {
      LoggerService.warn('Failed to connect Apple Music DSP', { error });
      fail('mutation_failed');
    },
  });
}

/** The same, without a word to the person. */
export function useDspConnectAppleMusicSilent() {
  const invalidateConnections = useInvalidateUserDspConnections();
  const fail = (reason: string) =>
    Analytics.trackEvent(AnalyticsEvent.DSP_SILENT_REFRESH_FAILED, { provider, reason });

  return useDspConnectAppleMusicMutation({
    onSuccess({ dspConnectAppleMusic: { success } }) {
      if (!success) {
        LoggerService.warn('Apple Music silent reconnect returned success=false');
        fail('success_false');
        return;
      }
      Analytics.trackEvent(AnalyticsEvent.DSP_SILENT_REFRESH_SUCCEEDED, { provider });
      invalidateConnections();
    },
    onError(error) {
      LoggerService.warn('Apple Music silent reconnect mutation failed', { error });
      fail('mutation_failed');
    },
  });
}
