import { useState } from 'react';

import { DspConnectionProvider } from '#/api/oblune/graphql/generated';
import { LoggerService, type LogDetails } from '#/core/logger/LoggerService';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { useInvalidateUserDspConnections } from '#/hooks/invalidation/useInvalidations';
import { getTranslation } from '#/localization/translator';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { showErrorToast, showSuccessToast } from '#/services/toast/systemToasts';
import { canConnect } from './canConnect';
import type { DspConnector, DspConnectResult } from './DspConnector';
import { useSpotifyAuth } from './useSpotifyAuth';

const provider = DspConnectionProvider.Spotify;

function reportFailure(reason: string, details: LogDetails) {
  LoggerService.warn('Failed to connect Spotify DSP', details);
  Analytics.trackEvent(AnalyticsEvent.DSP_CONNECT_FAILED, { provider, reason });
  return { success: false };
}

async function connectSpotify(
  authorize: ReturnType<typeof useSpotifyAuth>['authorize'],
  onConnected: () => void,
): Promise<DspConnectResult> {
  Analytics.trackEvent(AnalyticsEvent.DSP_CONNECT_INITIATED, { provider });
  const session = currentSession();
  try {
    const outcome = await authorize();
    // The next person has nothing to do with it.
    if (!isCurrentSession(session)) return { success: false };
    if (outcome.status === 'cancelled') {
      return reportFailure('auth_cancelled', { reason: 'auth_cancelled' });
    }
    if (outcome.status === 'error') {
      showErrorToast(getTranslation('common.errors.tryAgain'));
      return reportFailure('unexpected_error', { reason: 'unexpected_error', code: outcome.code });
    }
    Analytics.trackEvent(AnalyticsEvent.DSP_CONNECT_SUCCEEDED, { provider });
    onConnected();
    showSuccessToast(getTranslation('dsp.connectBanner.connectSuccess'));
    return { success: true };
  } catch (error) {
    showErrorToast(getTranslation('common.errors.tryAgain'));
    return reportFailure('mutation_failed', { error });
  }
}

export function useSpotifyConnector(): DspConnector {
  const { authorize } = useSpotifyAuth();
  const invalidateConnections = useInvalidateUserDspConnections();
  const [isConnecting, setIsConnecting] = useState(false);

  const connect = async () => {
    setIsConnecting(true);
    const result = await connectSpotify(authorize, invalidateConnections);
    setIsConnecting(false);
    return result;
  };

  return { provider, connect, isAvailable: canConnect(provider), isConnecting };
}
