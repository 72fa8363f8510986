import { CommonActions } from '@react-navigation/native';
import { useMemo } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { useAppQueryClient } from '#/hooks/query/useAppQueryClient';
import { useToast } from '#/hooks/toast/useToast';
import { AppNavigationRef } from '#/navigation/AppNavigationRef';
import { AmplitudeService } from '#/services/analytics/AmplitudeService';
import { showErrorToast } from '#/services/toast/systemToasts';
import { dropRepeats } from '#/utils/dropRepeats';
import { useAuth } from './useAuth';

const QUIET_MS = 2000;

interface SignOutOptions {
  hasSessionExpired?: boolean;
}

const isOnLanding = () =>
  AppNavigationRef.isReady() && AppNavigationRef.getCurrentRoute()?.name === 'Landing';

/** The one sign-out. A burst of refused requests ends in a single run. */
export function useSignOut() {
  const { clearAuthUser } = useAuth();
  const { isOfflineMode } = useOfflineMode();
  const queryClient = useAppQueryClient();
  const { resetToasts } = useToast();

  const signOut = useMemo(
    () =>
      dropRepeats(async ({ hasSessionExpired = false }: SignOutOptions = {}) => {
        LoggerService.info('Sign out triggered', { hasSessionExpired });
        if (isOfflineMode && hasSessionExpired) {
          // Without a connection nothing proves that the session is over, and the cached data is all there is.
          LoggerService.info('Sign out skipped: offline session expiry');
          return;
        }

        const wasOnLanding = isOnLanding();
        await clearAuthUser();
        AmplitudeService.reset();
        queryClient?.clear();
        resetToasts();

        if (hasSessionExpired && !wasOnLanding) {
          showErrorToast('Your session has expired. Please log in again.');
        }
        if (isOnLanding()) {
          LoggerService.info('Sign out: already on Landing, skipping nav reset');
          return;
        }
        if (AppNavigationRef.isReady()) {
          AppNavigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'Landing' }] }));
        }
        LoggerService.info('Sign out complete: navigation reset to Landing');
      }, QUIET_MS),
    [clearAuthUser, isOfflineMode, queryClient, resetToasts],
  );

  return { signOut };
}
