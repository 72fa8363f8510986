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

/** Hands the person's Apple Music token to the backend. */
function useConnect(
  succeeded: typeof AnalyticsEvent.DSP_CONNECT_SUCCEEDED | typeof AnalyticsEvent.DSP_SILENT_REFRESH_SUCCEEDED,
  failed: typeof AnalyticsEvent.DSP_CONNECT_FAILED | typeof AnalyticsEvent.DSP_SILENT_REFRESH_FAILED,
  failure?: null,
) {
  const invalidateConnections = useInvalidateUserDspConnections();
  const [connect, isPending] = useChange((variables: DspConnectAppleMusicMutationVariables) => ({
    of: provider,
    ...operation(DspConnectAppleMusicDocument, variables),
    isRepeatable: true,
    refresh: invalidateConnections,
    failure(error) {
      const reason = isObluneHttpError(error) ? 'success_false' : 'mutation_failed';
      Analytics.trackEvent(failed, { provider, reason });
      return failure;
    },
  }));
  return {
    isPending,
    async mutateAsync(variables: DspConnectAppleMusicMutationVariables) {
      const answer = await connect(variables);
      Analytics.trackEvent(succeeded, { provider });
      return answer;
    },
  };
}

/** Tells the person how it ended. */
export function useDspConnectAppleMusic() {
  const { isPending, mutateAsync } = useConnect(
    AnalyticsEvent.DSP_CONNECT_SUCCEEDED,
    AnalyticsEvent.DSP_CONNECT_FAILED,
  );
  return {
    isPending,
    async mutateAsync(variables: DspConnectAppleMusicMutationVariables) {
      const answer = await mutateAsync(variables);
      showSuccessToast(getTranslation('dsp.connectBanner.connectSuccess'));
      return answer;
    },
  };
}

/** The same, without a word to the person. */
export const useDspConnectAppleMusicSilent = () =>
  useConnect(AnalyticsEvent.DSP_SILENT_REFRESH_SUCCEEDED, AnalyticsEvent.DSP_SILENT_REFRESH_FAILED, null);
