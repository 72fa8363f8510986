import { GetAuthenticatedUserDocument, type GetAuthenticatedUserQuery } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { getAuthTokenClaims } from '#/api/oblune/session/accessTokenClaims';
import type { SessionTokens } from '#/api/oblune/session/sessionTokens';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import type { SessionEnd } from '#/core/resets/sessionResets';
import { assertSession, currentSession } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { AmplitudeService } from '#/services/analytics/AmplitudeService';
import { Analytics } from '#/services/analytics/Analytics';
import { DatadogService } from '#/services/monitoring/DatadogService';
import { ErrorReportingService } from '#/services/monitoring/ErrorReportingService';
import { giveUpPushDevice } from '#/services/notifications/pushDevice';
import { AccessTokenAtom } from '#/states/Session/accessTokenAtom';
import { TokenCountAtom } from '#/states/Session/tokenCountAtom';
import { IosNativeUserDefaults } from '#/states/User/IosNativeUserDefaults';
import { ActiveProfile, UserDataAtom } from '#/states/User/userAtoms';
import { signOutStorageReset } from '#/states/User/storageResets';
import { transformAccountAnalyticsTraits } from '#/transformers/account/transformAccountAnalyticsTraits';

async function storeSession(tokens: SessionTokens) {
  try {
    if (ObluneClient.getTokens()?.accessToken !== tokens.accessToken) ObluneClient.storeAccessTokens(tokens);
    if (AppAtomStore.get(AccessTokenAtom) !== tokens.accessToken) {
      AppAtomStore.set(AccessTokenAtom, tokens.accessToken);
      AppAtomStore.set(TokenCountAtom, (count) => count + 1);
    }

    const { userId, email, name } = getAuthTokenClaims(tokens.accessToken);
    ErrorReportingService.configure(userId, email).catch(() => undefined);
    Analytics.identifyUser({ userId, traits: { email, name } });
    DatadogService.identifyUser({ userId, email });
    AmplitudeService.setUserId(userId);
  } catch (error) {
    LoggerService.error('Error setting auth user', { error });
  }
}

async function endSession(end: SessionEnd) {
  // First of all, so that no answer that is still on its way is kept.
  AppAtomStore.set(TokenCountAtom, (count) => count + 1);
  void giveUpPushDevice();
  await signOutStorageReset(end);
  await ObluneClient.logout();
  AppAtomStore.set(AccessTokenAtom, null);
  Analytics.forgetUser();
  DatadogService.forgetUser();
}

let ending: Promise<void> | null = null;

/** Requests that come while the session is ending wait for that to finish. */
export function clearSession(end: SessionEnd = 'expiry') {
  ending ??= endSession(end).finally(() => {
    ending = null;
  });
  return ending;
}

/** A session that is still ending would delete the new one's tokens too. */
export async function startSession(tokens: SessionTokens) {
  await ending;
  await storeSession(tokens);
}

/** Gets new tokens for the session that runs. */
export async function refreshSession() {
  const session = currentSession();
  const tokens = await ObluneClient.forceTokenRefresh();
  assertSession(session);
  await storeSession(tokens);
}

/** Tells the services again who is signed in, with the tokens that the client holds by now. */
export async function identifySession() {
  await ending;
  // Asked first: a start without a session then needs no client yet.
  if (AppAtomStore.get(AccessTokenAtom) === null) return false;
  const tokens = ObluneClient.getTokens();
  if (!tokens) return false;
  await storeSession(tokens);
  return true;
}

/** For the start: a user whose tokens are gone or can't be read could load nothing, and never get out. */
export function forgetUserWithoutSession() {
  // What can't be read is forgotten by reading it, before anything is drawn.
  AppAtomStore.get(ActiveProfile);
  if (AppAtomStore.get(UserDataAtom) === null || AppAtomStore.get(AccessTokenAtom) !== null) return;
  LoggerService.warn('[Session] The user has no readable tokens and is signed out');
  // At once, so that nothing starts to load for them.
  AppAtomStore.set(UserDataAtom, null);
  void clearSession();
}

/** Keyed by the token's number and not by the token, so that one user's data is never served to the next. */
export const authenticatedUserQuery = (tokenCount: number) => ({
  queryKey: ['GetAuthenticatedUser', tokenCount],
  // Whoever asks gets an answer, and without a connection that is what was loaded last.
  networkMode: 'always' as const,
  async queryFn() {
    const data = await obluneFetch(GetAuthenticatedUserDocument)();
    // Partial data is useless: every screen needs the profile.
    if (!data.user?.profiles) throw new Error('The user came without their profiles');
    return data;
  },
});

/** An answer that belongs to an earlier session is dropped: its user may have signed out by now. */
export function keepAuthenticatedUser(data: GetAuthenticatedUserQuery, tokenCount: number) {
  if (tokenCount !== AppAtomStore.get(TokenCountAtom)) return;
  AppAtomStore.set(UserDataAtom, data);
  IosNativeUserDefaults.setUserData(data);

  const mainProfile = data.user?.profiles[0];
  if (!mainProfile) return;
  try {
    Analytics.identifyUserTraits(transformAccountAnalyticsTraits(mainProfile));
  } catch (error) {
    LoggerService.error('Error identifying main user profile', { error });
  }
}

export async function fetchAuthenticatedUser() {
  const tokenCount = AppAtomStore.get(TokenCountAtom);
  const query = authenticatedUserQuery(tokenCount);
  try {
    const data = await queryClient.fetchQuery({ ...query, staleTime: 0 });
    keepAuthenticatedUser(data, tokenCount);
    return data;
  } catch (error) {
    LoggerService.error('Failed to refetch user data', { error });
    return queryClient.getQueryData<GetAuthenticatedUserQuery>(query.queryKey);
  }
}
