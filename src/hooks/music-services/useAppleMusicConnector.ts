import { DspConnectionProvider } from '#/api/oblune/graphql/generated';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { connectAppleMusic } from './appleMusicUserToken';
import { canConnect } from './canConnect';
import type { DspConnector } from './DspConnector';
import { useDspConnectAppleMusic } from './useDspConnectAppleMusic';

const provider = DspConnectionProvider.AppleMusic;

export function useAppleMusicConnector(): DspConnector {
  const { mutateAsync, isPending } = useDspConnectAppleMusic();

  const connect = async () => {
    Analytics.trackEvent(AnalyticsEvent.DSP_CONNECT_INITIATED, { provider });
    const userToken = await connectAppleMusic();
    if (!userToken) return { success: false };
    return mutateAsync({ input: { userToken } }).then(
      ({ dspConnectAppleMusic }) => ({ success: dspConnectAppleMusic.success }),
      () => ({ success: false }),
    );
  };

  return { provider, connect, isAvailable: canConnect(provider), isConnecting: isPending };
}
