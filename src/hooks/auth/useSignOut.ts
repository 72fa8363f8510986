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
  /** Why it has, in the backend's word. */
  reason?: string;
  /** The person has agreed to lose what isn't sent yet. */
  losesUnsent?: boolean;
}

function toSessionEnd({ reason, losesUnsent }: SignOutOptions) {
  if (reason === 'ACCOUNT_DELETED') return 'deletion';
  return losesUnsent ? 'sign-out' : 'expiry';
}

const isOnLanding = () =>
  AppNavigationRef.isReady() && AppNavigationRef.getCurrentRoute()?.name === 'Landing';

/** A burst of refused requests leads to a single sign-out. */
const endSession = dropRepeats(async (options: SignOutOptions) => {
  const { hasSessionExpired, reason } = options;
  const wasOnLanding = isOnLanding();
  await clearSession(toSessionEnd(options));
  AmplitudeService.reset();
  queryClient.clear();

  // A banned device gets a screen that says so.
  if (hasSessionExpired && !wasOnLanding && reason !== 'DEVICE_BANNED') {
    if (reason === 'ACCOUNT_DELETED')
      showSuccessToast(getTranslation('settings.account.delete.notifications.success'));
    else showErrorToast(getTranslation('common.errors.sessionExpired'));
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
