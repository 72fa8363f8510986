import {
  DspConnectAppleMusicDocument,
  DspConnectionProvider,
  type DspConnectAppleMusicMutationVariables,
} from '#/api/oblune/graphql/generated';
import { isObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { useInvalidateUserDspConnections } from '#/hooks/invalidation/useInvalidations';
import { useChange } from '#/hooks/query/useChange';
import { getTranslation } from '#/localization/translator';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { operation } from '#/services/changes/change';
import { showSuccessToast } from '#/services/toast/systemToasts';

const provider = DspConnectionProvider.AppleMusic;

const EVENTS = {
  asked: { succeeded: AnalyticsEvent.DSP_CONNECT_SUCCEEDED, failed: AnalyticsEvent.DSP_CONNECT_FAILED },
  silent: {
    succeeded: AnalyticsEvent.DSP_SILENT_REFRESH_SUCCEEDED,
    failed: AnalyticsEvent.DSP_SILENT_REFRESH_FAILED,
  },
};

function useConnect(occasion: keyof typeof EVENTS) {
  const isSilent = occasion === 'silent';
  const { succeeded, failed } = EVENTS[occasion];
  const invalidateConnections = useInvalidateUserDspConnections();
  const [connect, isPending] = useChange((variables: DspConnectAppleMusicMutationVariables) => ({
    of: provider,
    ...operation(DspConnectAppleMusicDocument, variables),
    isRepeatable: true,
    refresh: invalidateConnections,
    failure(error) {
      const reason = isObluneHttpError(error) ? 'success_false' : 'mutation_failed';
      Analytics.trackEvent(failed, { provider, reason });
      return isSilent ? null : undefined;
    },
  }));
  return {
    isPending,
    async mutateAsync(variables: DspConnectAppleMusicMutationVariables) {
      const answer = await connect(variables);
      Analytics.trackEvent(succeeded, { provider });
      if (!isSilent) showSuccessToast(getTranslation('dsp.connectBanner.connectSuccess'));
      return answer;
    },
  };
}

export const useDspConnectAppleMusic = () => useConnect('asked');
export const useDspConnectAppleMusicSilent = () => useConnect('silent');
