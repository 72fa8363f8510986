import { useEffect, useEffectEvent, useRef } from 'react';

import { DspConnectionProvider, DspConnectionStatus } from '#/api/oblune/graphql/generated';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import type { DspConnection } from '#/transformers/music-services/dspConnection';
import { requestUserTokenSilently } from './appleMusicUserToken';
import { useDspConnectAppleMusicSilent } from './useDspConnectAppleMusic';
import { useUserDspConnections } from './useUserDspConnections';

const provider = DspConnectionProvider.AppleMusic;

/** A connection that has ended may have been ended on purpose, so only a working one is renewed. */
const isWorking = (connection: DspConnection) =>
  connection.provider === provider && connection.status === DspConnectionStatus.CONNECTED;

/** Renews the permission of Apple Music once after the app has opened, before it runs out. */
export function useAppleMusicSilentRefreshOnAppOpen() {
  const { connections, isSuccess } = useUserDspConnections();
  const { mutateAsync } = useDspConnectAppleMusicSilent();
  const refresh = useEffectEvent(async () => {
    Analytics.trackEvent(AnalyticsEvent.DSP_SILENT_REFRESH_ATTEMPTED, { provider });
    const userToken = await requestUserTokenSilently();
    if (userToken) return void mutateAsync({ input: { userToken } }).catch(() => {});
    const reason = 'token_fetch_failed';
    Analytics.trackEvent(AnalyticsEvent.DSP_SILENT_REFRESH_FAILED, { provider, reason });
  });
  const isDone = useRef(false);

  useEffect(() => {
    if (!isSuccess || isDone.current) return;
    isDone.current = true;
    if (connections.some(isWorking)) void refresh();
  }, [connections, isSuccess]);
}
