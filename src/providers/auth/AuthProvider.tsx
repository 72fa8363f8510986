import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, type PropsWithChildren } from 'react';

import { useGetAuthenticatedUserQuery } from '#/api/oblune/graphql/generated';
import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { LoggerService } from '#/core/logger/LoggerService';
import { useAppReopened } from '#/hooks/app-state/useAppState';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { AuthContext, type AuthOperations } from '#/hooks/auth/useAuth';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { rereadNotificationPermission } from '#/states/Navigation/notificationAtoms';
import { SessionNumberAtom } from '#/states/Session/sessionNumberAtom';
import {
  authenticatedUserKey,
  clearSession,
  fetchAuthenticatedUser,
  identifySession,
  keepAuthenticatedUser,
  refreshSession,
  startSession,
} from './session';

const operations: AuthOperations = {
  clearAuthUser: clearSession,
  setAuthUser: startSession,
  refreshAuthUser: fetchAuthenticatedUser,
  refreshAccessToken: refreshSession,
};

export function AuthProvider({ children }: PropsWithChildren) {
  const { isOfflineMode } = useOfflineMode();
  const session = useAtomValue(SessionNumberAtom);

  const { data: isSignedIn = false, refetch: identifyAgain } = useQuery({
    queryKey: ['BootstrapSignIn', session],
    queryFn: identifySession,
    enabled: !isOfflineMode,
    gcTime: 0,
  });

  // Keyed by the session and not by its token, so that one user's data is never served to the next.
  const { data, dataUpdatedAt, error } = useGetAuthenticatedUserQuery(undefined, {
    queryKey: authenticatedUserKey(session),
    enabled: isSignedIn && !isOfflineMode,
    gcTime: 0,
  });

  useEffect(() => {
    if (data && dataUpdatedAt > 0) keepAuthenticatedUser(data, session);
  }, [data, dataUpdatedAt, session]);

  useEffect(() => {
    if (error) LoggerService.error('Failed to refetch user data', { error });
  }, [error]);

  useAppReopened(() => {
    void identifyAgain();
    void rereadNotificationPermission();
  });

  return (
    <AuthContext value={operations}>
      <AuthSessionListener />
      {children}
    </AuthContext>
  );
}

/** Ends the session when the backend no longer accepts it. The client waits until that is done. */
function AuthSessionListener() {
  const { signOut } = useSignOut();

  useEffect(() => {
    const endSession = async () => {
      try {
        await signOut({ hasSessionExpired: true });
      } catch (error) {
        LoggerService.error('Error signing out', { error });
      }
    };
    const subscriptions = [
      AppEventEmitter.on(Events.ACCESS_TOKEN_REFRESH_FAILED, endSession),
      AppEventEmitter.on(Events.UNEXPECTED_UNAUTHORIZED_ERROR, endSession),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [signOut]);

  return null;
}
