import { createContext, useContext } from 'react';

import type { GetAuthenticatedUserQuery } from '#/api/oblune/graphql/generated';
import type { SessionTokens } from '#/api/oblune/session/sessionTokens';

export interface AuthOperations {
  /** Ends the session here and at the backend. */
  clearAuthUser(): Promise<void>;
  /** Makes the tokens the session. Never fails: what goes wrong inside is logged. */
  setAuthUser(tokens: SessionTokens): Promise<void>;
  /** Fetches the account, its profiles and settings again; returns the last good data when that fails. */
  refreshAuthUser(): Promise<GetAuthenticatedUserQuery | undefined>;
  /** Gets new tokens at once, for callers that need fresh claims. */
  refreshAccessToken(): Promise<void>;
}

export const AuthContext = createContext<AuthOperations>({
  clearAuthUser: async () => {},
  setAuthUser: async () => {},
  refreshAuthUser: async () => undefined,
  refreshAccessToken: async () => {},
});

export const useAuth = () => useContext(AuthContext);
