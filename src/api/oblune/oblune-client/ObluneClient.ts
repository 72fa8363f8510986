import { Mutex } from 'async-mutex';
import { isAxiosError, type AxiosInstance, type AxiosRequestConfig } from 'axios';

import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { logContext } from '#/core/logger/logContext';
import { LoggerService } from '#/core/logger/LoggerService';
import { assertSession, currentSession, endCurrentSession } from '#/core/session/currentSession';
import { AppConstants } from '#/core/settings/AppConstants';
import { lockUserStorage } from '#/core/storage/stores';
import { getTranslation } from '#/localization/translator';
import { appInfo } from '#/platform/app-info';
import { secureStore } from '#/platform/secure-store';
import { reload, updates } from '#/platform/updates';
import { userIdOf } from '../session/accessTokenClaims';
import { SecureStorage } from '../session/SecureStorage';
import {
  UserDeviceTokenStoreKey,
  UserSessionTokensStoreKey,
  type DeviceRegistration,
  type SessionTokens,
} from '../session/sessionTokens';
import { clientDelegate } from './clientDelegate';
import { createHttpInstance } from './createHttpInstance';
import {
  asUnmade,
  classifyGraphqlErrors,
  GraphqlEmptyAnswerError,
  GraphqlRequestError,
  isDeviceBannedError,
  isGraphqlErrorType,
  isGraphqlObluneErrorType,
  isGraphqlResponseUnauthorizedError,
  isRefusal,
  reasonOf,
} from './errors';
import { assertAccepted, isMutation } from './mutationOutcome';
import { ObluneConfig } from './ObluneConfig';
import { withoutSecrets } from './withoutSecrets';

const SIGN_IN_TIMEOUT_MS = 30_000;

/** Refreshes run one at a time, whoever asks for them. */
const refreshMutex = new Mutex();

const appHeaders = {
  'X-App-Version': appInfo.version || 'unknown',
  'X-App-Platform': 'android',
  'X-App-Build': appInfo.buildNumber || 'unknown',
  'X-App-Update-Id': updates.updateId || 'none',
};

/** A GraphQL document stands for its whole text, and knows the types of its answer and variables. */
export interface GraphqlDocument<Data = any, Variables = any> {
  toString(): string;
  __apiType?(variables: Variables): Data;
}

interface GraphqlAnswer<Data> {
  data?: Data | null;
  errors?: unknown;
}

/** What led a user to the app: a referral code, and the parameters of the link. */
interface Attribution {
  referrer?: string;
  subs?: Record<string, unknown>;
}

const isAccepted = ({ data }: { data?: { success?: boolean } | null }) => data?.success !== false;

const bearer = (token: string) => `Bearer ${token}`;

const isUnauthorized = (error: unknown) => isAxiosError(error) && error.response?.status === 401;

/** What comes after the session has ended, be it an answer or a failure, is for nobody. */
async function askDuring<Answer>(session: number, ask: () => Promise<Answer>) {
  assertSession(session);
  const [outcome] = await Promise.allSettled([ask()]);
  assertSession(session);
  if (outcome.status === 'rejected') throw outcome.reason;
  return outcome.value;
}

class ObluneClientClass {
  /** Whose app this is, since its start or the last sign-in. */
  private userId = userIdOf(this.getTokens()?.accessToken);

  /** Open to others for calls that need no sign-in. */
  constructor(readonly client: AxiosInstance) {
    client.interceptors.response.use(undefined, (error) => Promise.reject(withoutSecrets(error)));
    secureStore.onChangeElsewhere(() => this.followUser(this.getTokens()?.accessToken));
  }

  signUp(body: { email: string; password: string } & Attribution) {
    return this.signInCall('/auth/sign-up', body);
  }

  login(body: { email: string; password: string }) {
    return this.signInCall('/auth/login', body);
  }

  loginGoogle(body: { credential: string } & Attribution) {
    return this.signInCall('/auth/login-google', body);
  }

  loginApple(body: { credential: unknown } & Attribution) {
    return this.signInCall('/auth/login-apple', body);
  }

  /** Resolves once the tokens are gone. The backend is told afterwards, however long its answer takes. */
  async logout() {
    const tokens = this.getTokens();
    const registration = SecureStorage.getObject<DeviceRegistration>(UserDeviceTokenStoreKey) ?? {};
    try {
      await this.clearTokens();
    } catch (error) {
      LoggerService.error('Failed to clear tokens upon logout', { error });
    }
    if (!tokens?.refreshToken) return;

    const headers = { Authorization: bearer(tokens.refreshToken) };
    // The session ends on this device whether or not the backend has heard of it.
    void this.client.post('/auth/sign-out', registration, { headers }).catch(() => undefined);
  }

  async registerUserDeviceToken(registration: DeviceRegistration) {
    try {
      await this.authorizedRequest('POST', '/users/add-device-token', registration);
      SecureStorage.setItem(UserDeviceTokenStoreKey, registration);
      LoggerService.debug('User device token registered successfully');
    } catch (error) {
      LoggerService.error('Registering of user device token failed: ', { error });
    }
  }

  /** Returns the request as a function; each call sends the document again. */
  graphqlPrivate<Data, Variables = unknown>(
    document: GraphqlDocument<Data, Variables>,
    variables?: Variables,
    options?: AxiosRequestConfig,
  ) {
    return async (): Promise<Data> => {
      const query = document.toString();
      const answer = await this.authorizedRequest<GraphqlAnswer<Data>>(
        'POST',
        '/graphql',
        { query, variables },
        options,
      );
      return this.readGraphqlAnswer(answer, query);
    };
  }

  graphqlPublic<Data, Variables = unknown>(
    document: GraphqlDocument<Data, Variables>,
    variables?: Variables,
    options?: AxiosRequestConfig,
  ) {
    return async (): Promise<Data> => {
      const query = document.toString();
      const { data: answer } = await this.client.request<GraphqlAnswer<Data>>({
        method: 'POST',
        url: '/graphql',
        data: { query, variables },
        ...options,
      });
      return this.readGraphqlAnswer(answer, query);
    };
  }

  storeAccessTokens(tokens: SessionTokens) {
    this.userId = userIdOf(tokens.accessToken);
    SecureStorage.setItem(UserSessionTokensStoreKey, tokens);
  }

  /** Null for a damaged entry too: nobody gets in with it. */
  getTokens(): SessionTokens | null {
    const tokens = SecureStorage.getObject<SessionTokens>(UserSessionTokensStoreKey);
    return tokens?.accessToken ? tokens : null;
  }

  async forceTokenRefresh() {
    return this.tryRefreshToken(this.getTokens()?.accessToken);
  }

  async requestPasswordReset({ email }: { email: string }) {
    const answer = await this.client.post('/users/request-password-reset', { email, context: 'mobile' });
    if (!isAccepted(answer)) throw new Error(getTranslation('common.errors.tryAgain'));
    return answer;
  }

  /** False when the backend refuses the link. Any other failure says nothing about the link, and rejects. */
  async resetPassword(body: { oneTimeToken: string; email: string; newPassword: string }) {
    try {
      return isAccepted(await this.client.post('/users/reset-password', body));
    } catch (error) {
      const isBusy = isAxiosError(error) && error.response?.status === 429;
      if (isRefusal(error) && !isBusy) return false;
      throw error;
    }
  }

  private async readGraphqlAnswer<Data>(answer: GraphqlAnswer<Data> | null, query: string): Promise<Data> {
    const { data, errors } = answer ?? {};
    // Whatever is asked for is there, be it as null.
    if (!data || Object.keys(data).length === 0) {
      if (errors) return this.handleGraphqlResponseErrors(errors, query);
      throw new GraphqlEmptyAnswerError();
    }

    // A query returns whatever it got; a mutation with an error and no result did not happen.
    if (isMutation(query)) {
      if (errors && Object.values(data).includes(null))
        return this.handleGraphqlResponseErrors(errors, query);
      assertAccepted(data);
    }
    return data;
  }

  /** Always throws: the error that the answer amounts to. */
  private async handleGraphqlResponseErrors(errors: unknown, query: string): Promise<never> {
    const logForms = describeErrors(errors);
    LoggerService.debug('GraphQL request completed with errors', { query, errors: logForms });

    const error = classifyGraphqlErrors(errors);
    if (error instanceof GraphqlRequestError && error.isUnauthorized()) {
      LoggerService.warn('Emitting unexpected.unauthorized-error event', {
        loggedOutProfileId: logContext.profileId,
        reason: 'GraphQL call failed as Unauthorized',
        query,
        errors: logForms,
        accessTokenExists: Boolean(this.getTokens()?.accessToken),
      });
      await announce(Events.UNEXPECTED_UNAUTHORIZED_ERROR);
    }
    throw error;
  }

  /**
   * Returns the tokens to go on with, given the access token that was refused. Whoever comes second finds the
   * tokens that the first one fetched.
   */
  tryRefreshToken(usedAccessToken: string | undefined): Promise<SessionTokens> {
    return refreshMutex.runExclusive(async () => {
      const tokens = this.getTokens();
      if (!tokens) throw new Error('Unable to refresh token. No access tokens found');

      if (tokens.accessToken !== usedAccessToken) {
        LoggerService.debug('Token was already refreshed by another request, using newest token');
        return tokens;
      }
      if (!tokens.refreshToken) {
        LoggerService.error('Refresh token was not available');
        await announce(Events.ACCESS_TOKEN_REFRESH_FAILED);
        throw new Error('Refresh token was not available');
      }

      try {
        return await this.refreshToken(tokens.refreshToken);
      } catch (error) {
        if (!isUnauthorized(error)) {
          LoggerService.error('Failed to refresh token with unexpected error', { error });
          throw error;
        }
        const newest = this.getTokens();
        // Another tab of the browser was faster.
        if (newest && newest.refreshToken !== tokens.refreshToken) return newest;
        await this.endRefusedSession(error);
        throw error;
      }
    });
  }

  /**
   * Resolves with the answer's body, unless its session has ended meanwhile. An expired access token is refreshed, and
   * the request repeated, once.
   */
  async authorizedRequest<Body>(
    method: string,
    path: string,
    body?: unknown,
    options: AxiosRequestConfig = {},
  ): Promise<Body> {
    const tokens = this.getTokens();
    if (!tokens) {
      const message = 'Unable to make authorized request. No access tokens found';
      LoggerService.error(message, { method, path });
      throw new Error(message);
    }

    const session = currentSession();
    const send = async (token: string) => {
      // The next user's token would make the previous user's request in the wrong name.
      this.followUser(token);
      const headers = { ...options.headers, Authorization: bearer(token) };
      const request = { method, url: path, data: body, ...options, headers };
      const { data } = await askDuring(session, () => this.client.request<Body>(request));
      return data;
    };

    const refreshAndRepeat = async (kind: 'GraphQL' | 'HTTP') => {
      LoggerService.debug(`${kind} request returned 401 Unauthorized, attempting token refresh`, {
        method,
        path,
      });
      const { accessToken } = await this.tryRefreshToken(tokens.accessToken).catch((error) => {
        throw asUnmade(error);
      });
      LoggerService.debug(`Token refresh successful for ${kind} request, retrying request with new token`);
      return send(accessToken);
    };

    let answer: Body;
    try {
      answer = await send(tokens.accessToken);
    } catch (error) {
      if (isUnauthorized(error)) return refreshAndRepeat('HTTP');
      throw error;
    }
    const isRefused = isGraphqlResponseUnauthorizedError(answer) && !hasChangedSomething(body, answer);
    return isRefused ? refreshAndRepeat('GraphQL') : answer;
  }

  async clearTokens() {
    await Promise.all([
      SecureStorage.deleteItem(UserSessionTokensStoreKey),
      SecureStorage.deleteItem(UserDeviceTokenStoreKey),
    ]);
    endCurrentSession();
    this.userId = undefined;
  }

  async refreshToken(refreshToken: string) {
    const session = currentSession();
    const headers = { ...(await this.applicationHeaders()), Authorization: bearer(refreshToken) };
    const { data: tokens } = await askDuring(session, () =>
      this.client.post<SessionTokens>('/auth/refresh-token', {}, { headers }),
    );
    if (!tokens?.accessToken) throw new Error('The token refresh was answered without an access token');
    this.storeAccessTokens(tokens);
    return tokens;
  }

  async applicationHeaders() {
    return { ...appHeaders, 'X-App-Device-Id': await AppConstants.deviceId };
  }

  private async signInCall(path: string, body: object) {
    const { data: tokens } = await this.client.post<SessionTokens>(path, body, {
      headers: await this.applicationHeaders(),
      timeout: SIGN_IN_TIMEOUT_MS,
    });
    return tokens;
  }

  /**
   * In a browser, another tab may have signed out, or in as somebody else. This one then starts again as that tab did,
   * and nothing more is sent or stored for whoever was here.
   */
  private followUser(accessToken: string | undefined) {
    if (userIdOf(accessToken) === this.userId) return;
    endCurrentSession();
    lockUserStorage(true);
    void reload();
  }

  /** The tokens stay: the sign-out that the event starts needs them, and deletes them. */
  private async endRefusedSession(error: unknown) {
    const response = isAxiosError(error) ? error.response : undefined;
    const loggedOutProfileId = logContext.profileId;

    LoggerService.warn('Emitting access-token.refresh-failed event', {
      loggedOutProfileId,
      reason: 'Refresh token API failed with "Unauthorized" status code',
      response: response?.data ?? 'No response data',
      status: response?.status ?? 'No response status',
    });
    await announce(Events.ACCESS_TOKEN_REFRESH_FAILED, reasonOf(error));

    if (isDeviceBannedError(error)) {
      LoggerService.warn('Device is banned, navigating to AccountSuspended', {
        loggedOutProfileId,
        response: response?.data,
      });
      clientDelegate.onDeviceBanned(String(loggedOutProfileId));
    }
  }
}

/** A change with a result has been made. Sent a second time, a purchase would be paid twice. */
function hasChangedSomething(body: unknown, answer: unknown) {
  const { query = '' } = (body ?? {}) as { query?: string };
  const { data } = answer as GraphqlAnswer<object>;
  return isMutation(query) && Object.values(data ?? {}).some((result) => result !== null);
}

async function announce(
  event: typeof Events.ACCESS_TOKEN_REFRESH_FAILED | typeof Events.UNEXPECTED_UNAUTHORIZED_ERROR,
  reason?: string,
) {
  try {
    await AppEventEmitter.emitAsync(event, { reason });
  } catch (error) {
    LoggerService.error(`Emitting "${event}" event failed!`, { error });
  }
}

function describeErrors(errors: unknown) {
  if (!Array.isArray(errors)) return [{ type: 'NonArrayError', value: errors }];

  return errors.map((entry: unknown) => {
    if (isGraphqlObluneErrorType(entry)) {
      const { obluneCode, obluneError, obluneContext } = entry.extensions;
      return { type: 'GraphqlObluneError', message: entry.message, obluneCode, obluneError, obluneContext };
    }
    if (isGraphqlErrorType(entry)) {
      const { code, originalError } = entry.extensions;
      const { message, path, locations } = entry;
      const statusCode = originalError?.statusCode;
      return {
        type: 'GraphqlError',
        message,
        statusCode,
        code,
        path: path?.join('.'),
        locations,
        originalError,
      };
    }
    return { type: 'UnknownError', entry };
  });
}

export const ObluneClient = new ObluneClientClass(
  createHttpInstance({
    baseURL: ObluneConfig.baseURL,
    headers: { 'Content-Type': 'application/json', ...appHeaders },
  }),
);
