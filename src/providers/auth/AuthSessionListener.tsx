import { useEffect, type PropsWithChildren } from 'react';

import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { LoggerService } from '#/core/logger/LoggerService';
import { signOut } from '#/hooks/auth/useSignOut';

async function endSession({ reason }: { reason?: string }) {
  try {
    await signOut({ hasSessionExpired: true, reason });
  } catch (error) {
    LoggerService.error('Error signing out', { error });
  }
}

/**
 * Ends the session when the backend no longer accepts it. The client waits until that is done. Listens from
 * the start, because the first requests are sent before there is a screen.
 */
export function AuthSessionListener({ children }: PropsWithChildren) {
  useEffect(() => {
    const subscriptions = [
      AppEventEmitter.on(Events.ACCESS_TOKEN_REFRESH_FAILED, endSession),
      AppEventEmitter.on(Events.UNEXPECTED_UNAUTHORIZED_ERROR, endSession),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, []);

  return children;
}
