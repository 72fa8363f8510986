import { useNavigation } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { useEffect, useRef } from 'react';

import { DspConnectionStatus } from '#/api/oblune/graphql/generated';
import { useDspConnect } from '#/hooks/music-services/useDspConnect';
import { useDspProvidersEnabledFF } from '#/hooks/music-services/useDspProvidersEnabledFF';
import { useUserDspConnections } from '#/hooks/music-services/useUserDspConnections';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { DspConnectBannerDismissedAtom } from '#/states/MusicServices/musicServicesAtoms';
import { getDspProviderUi } from './dspProviderUi';

export function useDspConnectBanner() {
  const navigation = useNavigation();
  const { isDspProvidersEnabled } = useDspProvidersEnabledFF();
  const { connections } = useUserDspConnections();
  const { connect, isPending } = useDspConnect();
  const [isDismissed, setIsDismissed] = useAtom(DspConnectBannerDismissedAtom);

  const providers = connections
    .filter(({ status }) => status === DspConnectionStatus.NOT_CONNECTED)
    .map(({ provider }) => provider)
    .filter(getDspProviderUi);
  const hasActiveConnection = connections.some(({ status }) => status === DspConnectionStatus.CONNECTED);
  const provider = providers.length === 1 ? providers[0] : undefined;
  const isVisible = isDspProvidersEnabled && providers.length > 0 && !hasActiveConnection && !isDismissed;
  const properties = { provider, providers };

  const hasBeenSeen = useRef(false);
  useEffect(() => {
    if (!isVisible || hasBeenSeen.current) return;
    hasBeenSeen.current = true;
    Analytics.trackEvent(AnalyticsEvent.DSP_CONNECT_BANNER_SHOWN, properties);
  });

  return {
    isVisible,
    isConnecting: isPending,
    providerUis: providers.flatMap((available) => getDspProviderUi(available) ?? []),
    handleDismiss() {
      setIsDismissed(true);
      Analytics.trackEvent(AnalyticsEvent.DSP_CONNECT_BANNER_DISMISSED, properties);
    },
    async handleConnect() {
      Analytics.trackEvent(AnalyticsEvent.DSP_CONNECT_BANNER_CTA_TAPPED, properties);
      if (provider) await connect(provider);
      else navigation.navigate('SettingsMusicProvider');
    },
  };
}
