import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useState, type PropsWithChildren } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useAppReopened } from '#/hooks/app-state/useAppState';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { AuthContext, type AuthOperations } from '#/hooks/auth/useAuth';
import { laterPart } from '#/platform/loading/laterPart';
import { refreshCredits } from '#/services/currency/refreshCredits';
import { rereadNotificationPermission } from '#/states/Navigation/notificationAtoms';
import { AccessTokenAtom } from '#/states/Session/accessTokenAtom';
import { TokenCountAtom } from '#/states/Session/tokenCountAtom';
import { UserDataAtom } from '#/states/User/userAtoms';
import {
  authenticatedUserQuery,
  clearSession,
  fetchAuthenticatedUser,
  identifySession,
  keepAuthenticatedUser,
  refreshSession,
  startSession,
} from '#/services/session/session';

const AccountIsLoading = laterPart(() => import('./AccountIsLoading'));

const operations: AuthOperations = {
  clearAuthUser: clearSession,
  setAuthUser: startSession,
  refreshAuthUser: fetchAuthenticatedUser,
  refreshAccessToken: refreshSession,
};

export function AuthProvider({ children }: PropsWithChildren) {
  const { isOfflineMode } = useOfflineMode();
  const tokenCount = useAtomValue(TokenCountAtom);

  const { data: isSignedIn = false, refetch: identifyAgain } = useQuery({
    queryKey: ['BootstrapSignIn', tokenCount],
    queryFn: identifySession,
    enabled: !isOfflineMode,
    gcTime: 0,
  });

  const account = useQuery({
    ...authenticatedUserQuery(tokenCount),
    enabled: isSignedIn && !isOfflineMode,
    gcTime: 0,
  });
  const { data, dataUpdatedAt, error } = account;

  useEffect(() => {
    if (data && dataUpdatedAt > 0) keepAuthenticatedUser(data, tokenCount);
  }, [data, dataUpdatedAt, tokenCount]);

  useEffect(() => {
    if (error) LoggerService.error('Failed to refetch user data', { error });
  }, [error]);

  useAppReopened(() => {
    void identifyAgain();
    void rereadNotificationPermission();
    // The person may have bought something on another phone, or been verified there.
    void refreshCredits();
    void queryClient.invalidateQueries({ queryKey: [InvalidateQueryKeys.GetAuthenticatedUser] });
  });

  const accessToken = useAtomValue(AccessTokenAtom);
  const user = useAtomValue(UserDataAtom);
  const isSomebodyMissing = accessToken !== null && user === null;
  // Later it is the sign-in's screen that waits for the user.
  const [hasStarted, setHasStarted] = useState(!isSomebodyMissing);
  if (!hasStarted && !isSomebodyMissing) setHasStarted(true);

  return (
    <AuthContext value={operations}>
      {hasStarted ? children : <AccountIsLoading account={{ ...account, isPaused: isOfflineMode }} />}
    </AuthContext>
  );
}
