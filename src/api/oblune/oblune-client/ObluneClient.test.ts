import { AxiosError, type InternalAxiosRequestConfig } from 'axios';

import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { LoggerService } from '#/core/logger/LoggerService';
import { SessionEndedError } from '#/core/session/currentSession';
import { reload } from '#/platform/updates';
import { SecureStorage } from '../session/SecureStorage';
import { setClientDelegate } from './clientDelegate';
import { isDeviceBannedError } from './errors';
import { ObluneClient } from './ObluneClient';
import { withoutSecrets } from './withoutSecrets';

jest.mock('#/platform/updates', () => ({ updates: {}, reload: jest.fn() }));
jest.mock('expo-crypto', () => ({ randomUUID: () => 'device-1' }));

interface Request {
  path: string;
  token: string;
  headers: Record<string, unknown>;
  body: any;
}
interface Answer {
  status?: number;
  body?: unknown;
}

const UNAUTHORIZED = {
  message: 'Unauthorized',
  extensions: { code: 'UNAUTHENTICATED', originalError: { statusCode: 401 } },
};
const BUSINESS = {
  message: 'Gone',
  extensions: { obluneError: 'ChatRoomError', obluneCode: 'CHAT_CHANNEL_DELETED' },
};

const events = { refused: jest.fn(), unauthorized: jest.fn() };
AppEventEmitter.on(Events.ACCESS_TOKEN_REFRESH_FAILED, events.refused);
AppEventEmitter.on(Events.UNEXPECTED_UNAUTHORIZED_ERROR, events.unauthorized);

let requests: Request[];
let backend: (request: Request) => Answer | Promise<Answer>;

const paths = () => requests.map(({ path }) => path);
const ask = (query = 'query GetFriends { friends }') => ObluneClient.graphqlPrivate<any>(query)();

/** Answers GraphQL for one access token only, and sells it through `refresh`. */
const backendThatWants =
  (accessToken: string, refresh: () => Answer | Promise<Answer>): typeof backend =>
  ({ path, token }) => {
    if (path === '/auth/refresh-token') return refresh();
    return {
      body: token === accessToken ? { data: { friends: 3 } } : { data: null, errors: [UNAUTHORIZED] },
    };
  };

beforeEach(() => {
  jest.clearAllMocks();
  requests = [];
  ObluneClient.storeAccessTokens({ accessToken: 'old', refreshToken: 'refresh-1' });
  ObluneClient.client.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    const headers = config.headers.toJSON();
    const token = String(headers.Authorization).replace('Bearer ', '');
    const request = { path: config.url!, token, headers, body: JSON.parse(config.data ?? 'null') };
    requests.push(request);

    const { status = 200, body } = await backend(request);
    const response = { status, statusText: '', data: body, headers: {}, config };
    if (status >= 400) throw new AxiosError(`Status ${status}`, 'ERR_BAD_REQUEST', config, {}, response);
    return response;
  };
});

describe('an expired access token', () => {
  it('is refreshed once for all the requests that met it', async () => {
    const tokens = { accessToken: 'new', refreshToken: 'refresh-2', kept: true };
    backend = backendThatWants('new', () => ({ body: tokens }));

    expect(await Promise.all([ask(), ask(), ask()])).toEqual([
      { friends: 3 },
      { friends: 3 },
      { friends: 3 },
    ]);

    const refreshes = requests.filter(({ path }) => path === '/auth/refresh-token');
    expect(refreshes).toHaveLength(1);
    expect(refreshes[0]).toMatchObject({
      token: 'refresh-1',
      headers: { 'X-App-Device-Id': 'device-1' },
    });
    expect(ObluneClient.getTokens()).toEqual(tokens);
  });

  it('is not refreshed again when the repeated request is refused too', async () => {
    backend = ({ path }) =>
      path === '/statistics' ? { status: 401 } : { body: { accessToken: 'new', refreshToken: 'refresh-2' } };

    await expect(ObluneClient.authorizedRequest('POST', '/statistics')).rejects.toMatchObject({
      status: 401,
    });
    expect(paths()).toEqual(['/statistics', '/auth/refresh-token', '/statistics']);
    expect(events.refused).not.toHaveBeenCalled();
  });

  it('ends the session when its refresh is refused, and names a banned device afterwards', async () => {
    const onDeviceBanned = jest.fn(() => expect(events.refused).toHaveBeenCalledTimes(1));
    setClientDelegate({ onDeviceBanned });
    backend = backendThatWants('new', () => ({ status: 401, body: { error: 'DEVICE_BANNED' } }));

    const error = await ask().catch((reason) => reason);

    expect(isDeviceBannedError(error)).toBe(true);
    expect(events.refused).toHaveBeenCalledWith({ reason: 'DEVICE_BANNED' });
    expect(onDeviceBanned).toHaveBeenCalledWith('not found on local store');
    expect(ObluneClient.getTokens()).toEqual({ accessToken: 'old', refreshToken: 'refresh-1' });
  });

  it('keeps the session when the refresh fails for another reason', async () => {
    backend = backendThatWants('new', () => ({ status: 503 }));

    await expect(ask()).rejects.toMatchObject({ status: 503 });
    expect(events.refused).not.toHaveBeenCalled();
    expect(ObluneClient.getTokens()).not.toBeNull();
  });

  it.each([
    ['accepted', { body: { accessToken: 'new', refreshToken: 'refresh-2' } }],
    ['refused', { status: 401 }],
  ])('changes nothing when its refresh is %s after somebody else has signed in', async (_outcome, answer) => {
    const other = { accessToken: 'other', refreshToken: 'refresh-other' };
    backend = backendThatWants('new', async () => {
      await ObluneClient.clearTokens();
      ObluneClient.storeAccessTokens(other);
      return answer;
    });

    await expect(ask()).rejects.toThrow(SessionEndedError);
    expect(ObluneClient.getTokens()).toEqual(other);
    expect(events.refused).not.toHaveBeenCalled();
  });
});

describe('signing out', () => {
  it('tells the backend with the refresh token, and forgets both keys even when that fails', async () => {
    SecureStorage.setItem('account-device-token', { fcmToken: 'push' });
    backend = () => ({ status: 401 });

    await ObluneClient.logout();
    expect(SecureStorage.getItem('session-tokens')).toBeNull();
    await new Promise((resolve) => setTimeout(resolve));

    expect(requests).toEqual([
      expect.objectContaining({ path: '/auth/sign-out', token: 'refresh-1', body: { fcmToken: 'push' } }),
    ]);
    expect(SecureStorage.getItem('account-device-token')).toBeNull();
  });

  it('succeeds even if the backend never answers', async () => {
    backend = () => new Promise(() => {});
    await ObluneClient.logout();
    expect(ObluneClient.getTokens()).toBeNull();
  });

  it('stays signed out when a refresh is answered late', async () => {
    let answerRefresh: (answer: Answer) => void;
    backend = backendThatWants('new', () => new Promise((resolve) => (answerRefresh = resolve)));
    const request = ask();
    while (!paths().includes('/auth/refresh-token')) await new Promise((resolve) => setTimeout(resolve));

    await ObluneClient.logout();
    answerRefresh!({ body: { accessToken: 'new', refreshToken: 'refresh-2' } });

    await expect(request).rejects.toThrow('session ended');
    expect(ObluneClient.getTokens()).toBeNull();
  });
});

it.each([
  ['an answer', { body: { data: { friends: 3 } } }],
  ['a failure', { status: 500 }],
])('hands nobody %s that comes after the session has ended', async (_what, answer) => {
  backend = async () => {
    await ObluneClient.clearTokens();
    return answer;
  };
  await expect(ask()).rejects.toThrow(SessionEndedError);
});

it('repeats no request of one user with the token of the next', async () => {
  backend = async ({ token }) => {
    if (token !== 'old') return { body: { data: { friends: 3 } } };
    await ObluneClient.clearTokens();
    ObluneClient.storeAccessTokens({ accessToken: 'other', refreshToken: 'refresh-other' });
    return { body: { data: null, errors: [UNAUTHORIZED] } };
  };

  await expect(ask()).rejects.toThrow('session ended');
  expect(requests.map(({ token }) => token)).toEqual(['old']);
});

describe('another tab', () => {
  const tokensOf = (id: number, kind = 'first') => ({
    accessToken: `e30.${btoa(JSON.stringify({ sub: id, email: 'a@b.c', kind }))}.`,
    refreshToken: kind,
  });
  beforeEach(() => ObluneClient.storeAccessTokens(tokensOf(1)));

  it.each([
    [1, 'signs in as somebody else', tokensOf(2)],
    [1, 'signs out', null],
    [0, 'renews the session', tokensOf(1, 'renewed')],
  ])('starts this one again %i times when it %s', (restarts, _what, tokens) => {
    SecureStorage.setItem('session-tokens', tokens);
    globalThis.dispatchEvent(new Event('storage'));
    expect(reload).toHaveBeenCalledTimes(restarts);
  });

  it('lends nobody its token, even before it is heard of', async () => {
    SecureStorage.setItem('session-tokens', tokensOf(2));
    await expect(ask()).rejects.toThrow(SessionEndedError);
    expect([requests, jest.mocked(reload).mock.calls.length]).toEqual([[], 1]);
  });

  it('isn’t suspected by a request that comes while a phone still deletes the tokens', async () => {
    backend = () => ({ status: 500 });
    jest.spyOn(SecureStorage, 'deleteItem').mockImplementationOnce(async () => void ask().catch(() => {}));
    await ObluneClient.clearTokens();
    expect(reload).not.toHaveBeenCalled();
  });

  it('that has renewed the session first is no reason to end it', async () => {
    const { accessToken, refreshToken } = tokensOf(1, 'renewed');
    backend = backendThatWants(accessToken, () => {
      SecureStorage.setItem('session-tokens', { accessToken, refreshToken });
      return { status: 401 };
    });
    expect(await ask()).toEqual({ friends: 3 });
    expect(events.refused).not.toHaveBeenCalled();
  });
});

describe('a GraphQL answer', () => {
  const MUTATION = 'mutation Change { x }';

  it.each([
    [
      'a read with a part missing',
      'query A { a b }',
      { data: { a: 1, b: null }, errors: [BUSINESS] },
      { a: 1, b: null },
    ],
    [
      'a change with a side error',
      MUTATION,
      { data: { x: { id: 1 } }, errors: [BUSINESS] },
      { x: { id: 1 } },
    ],
    [
      'a refusal that callers read',
      MUTATION,
      { data: { verifyEmail: { success: false } } },
      { verifyEmail: { success: false } },
    ],
    [
      'a report that was not accepted',
      MUTATION,
      { data: { reportChallengeAction: { success: false } } },
      { reportChallengeAction: { success: false } },
    ],
  ])('resolves for %s', async (_name, query, body, data) => {
    backend = () => ({ body });
    await expect(ask(query)).resolves.toEqual(data);
  });

  it.each([
    [
      'a change that left an error and no result',
      { data: { x: null }, errors: [BUSINESS] },
      { type: 'ChatChannel_Deleted' },
    ],
    [
      'a change that was not accepted',
      { data: { blockProfile: { success: false } } },
      { type: 'Unexpected', context: { field: 'blockProfile' } },
    ],
    ['errors without data', { errors: [BUSINESS, UNAUTHORIZED] }, { type: 'ChatChannel_Deleted' }],
    ['errors without the field', { data: {}, errors: [BUSINESS] }, { type: 'ChatChannel_Deleted' }],
    ['nothing at all', {}, { message: 'GraphQL request completed with no data or errors.' }],
    ['no field', { data: {} }, { message: 'GraphQL request completed with no data or errors.' }],
  ])('fails for %s', async (_name, body, error) => {
    backend = ({ path }) => ({
      body: path === '/graphql' ? body : { accessToken: 'new', refreshToken: 'refresh-2' },
    });
    await expect(ask(MUTATION)).rejects.toMatchObject(error);
    expect(events.unauthorized).not.toHaveBeenCalled();
  });

  it('does not repeat a change whose result came with a 401', async () => {
    const paid = { buy: { id: 1 } };
    backend = () => ({ body: { data: paid, errors: [UNAUTHORIZED] } });
    await expect(ask('mutation Buy { buy { id } }')).resolves.toEqual(paid);
    expect(paths()).toEqual(['/graphql']);
  });

  it('ends the session when it is still unauthorised with a fresh token', async () => {
    backend = backendThatWants('never', () => ({ body: { accessToken: 'new', refreshToken: 'refresh-2' } }));
    await expect(ask()).rejects.toThrow('Unauthorized');
    expect(events.unauthorized).toHaveBeenCalledTimes(1);
  });
});

it.each([
  [{ status: 200, body: { success: true } }, true],
  [{ status: 200, body: { success: false } }, false],
  [{ status: 400 }, false],
  [{ status: 404 }, 'fails'],
  [{ status: 503 }, 'fails'],
])('takes %j for a reset that is accepted: %s', async (answer, outcome) => {
  backend = () => answer;
  const reset = ObluneClient.resetPassword({ oneTimeToken: 'code', email: 'a@b.c', newPassword: 'secret' });
  expect(await reset.catch(() => 'fails')).toBe(outcome);

  const mail = ObluneClient.requestPasswordReset({ email: 'a@b.c' });
  const isMailed = await mail.then(
    () => true,
    () => false,
  );
  expect(isMailed).toBe(outcome === true);
});

it('keeps secrets out of its errors', async () => {
  const logged = jest.spyOn(LoggerService, 'error');
  backend = () => ({ status: 400, body: { message: 'Bad', code: 'NO', echo: 'secret' } });

  const signIn = await ObluneClient.login({ email: 'a@b.c', password: 'secret' }).catch((reason) => reason);
  await ObluneClient.registerUserDeviceToken({ fcmToken: 'secret' });

  expect(signIn.response).toEqual({ status: 400, statusText: '', data: { message: 'Bad', code: 'NO' } });
  const broken = new AxiosError('Network Error');
  Object.assign(broken, { event: { target: { headers: { Authorization: 'Bearer secret' } } } });
  const offline = withoutSecrets(broken) as object;
  const all = JSON.stringify([signIn, { ...signIn }, { ...offline }, logged.mock.calls]);
  expect(all).not.toMatch(/secret|Bearer/);
  expect(SecureStorage.getItem('account-device-token')).toBeNull();
});
