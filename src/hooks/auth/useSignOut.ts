import { CommonActions } from '@react-navigation/native';

import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { getTranslation } from '#/localization/translator';
import { AppNavigationRef } from '#/navigation/AppNavigationRef';
import { network } from '#/platform/network';
import { isOffline } from '#/platform/network/isOffline';
import { AmplitudeService } from '#/services/analytics/AmplitudeService';
import { clearSession } from '#/services/session/session';
import { showErrorToast, showSuccessToast } from '#/services/toast/systemToasts';
import { dropRepeats } from '#/utils/dropRepeats';

const QUIET_MS = 2000;

interface SignOutOptions {
  hasSessionExpired?: boolean;
  /** Why it has expired. */
  isAccountGone?: boolean;
}

const isOnLanding = () =>
  AppNavigationRef.isReady() && AppNavigationRef.getCurrentRoute()?.name === 'Landing';

/** A burst of refused requests leads to a single sign-out. */
const endSession = dropRepeats(async ({ hasSessionExpired, isAccountGone }: SignOutOptions) => {
  const wasOnLanding = isOnLanding();
  await clearSession(hasSessionExpired);
  AmplitudeService.reset();
  queryClient.clear();

  if (hasSessionExpired && !wasOnLanding) {
    if (isAccountGone) showSuccessToast(getTranslation('settings.account.delete.notifications.success'));
    else showErrorToast('Your session has expired. Please log in again.');
  }
  if (isOnLanding()) {
    LoggerService.info('Sign out: already on Landing, skipping nav reset');
    return;
  }
  if (AppNavigationRef.isReady()) {
    AppNavigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'Landing' }] }));
  }
  LoggerService.info('Sign out complete: navigation reset to Landing');
}, QUIET_MS);

/** The only way to sign out. */
export async function signOut(options: SignOutOptions = {}) {
  const { hasSessionExpired = false } = options;
  LoggerService.info('Sign out triggered', { hasSessionExpired });
  if (hasSessionExpired && isOffline(network.current())) {
    // Offline, nothing proves that the session is over, and the cached data is all there is.
    LoggerService.info('Sign out skipped: offline session expiry');
    return;
  }
  await endSession(options);
}

export const useSignOut = () => ({ signOut });
