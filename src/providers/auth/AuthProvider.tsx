import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, type PropsWithChildren } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useAppReopened } from '#/hooks/app-state/useAppState';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { AuthContext, type AuthOperations } from '#/hooks/auth/useAuth';
import { rereadNotificationPermission } from '#/states/Navigation/notificationAtoms';
import { SessionNumberAtom } from '#/states/Session/sessionNumberAtom';
import {
  authenticatedUserQuery,
  clearSession,
  fetchAuthenticatedUser,
  identifySession,
  keepAuthenticatedUser,
  refreshSession,
  startSession,
} from '#/services/session/session';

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

  const { data, dataUpdatedAt, error } = useQuery({
    ...authenticatedUserQuery(session),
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

  return <AuthContext value={operations}>{children}</AuthContext>;
}
