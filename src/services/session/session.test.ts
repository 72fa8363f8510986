import { onlineManager } from '@tanstack/react-query';
import { AxiosError, type InternalAxiosRequestConfig } from 'axios';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { persistOptions } from '#/core/query/offlineSnapshot';
import { queryClient } from '#/core/query/queryClient';
import { SessionEndedError } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { userScopeAtom } from '#/core/storage/atomWithStorage';
import { AppStorage } from '#/core/storage/stores';
import { push } from '#/platform/push';
import { secureStore } from '#/platform/secure-store';
import { AccessTokenAtom } from '#/states/Session/accessTokenAtom';
import { TokenCountAtom } from '#/states/Session/tokenCountAtom';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import {
  authenticatedUserQuery,
  clearSession,
  fetchAuthenticatedUser,
  forgetUserWithoutSession,
  keepAuthenticatedUser,
  refreshSession,
  startSession,
} from './session';

const { get, set } = AppAtomStore;
const DraftAtom = userScopeAtom('');

const tokensOf = (id: number) => ({
  accessToken: `e30.${btoa(JSON.stringify({ sub: id, email: 'a@b.c' }))}.`,
  refreshToken: `refresh-${id}`,
});
const userData = (id: number) => ({ user: { id, email: 'a@b.c', profiles: [] } }) as unknown as UserData;

const requests: string[] = [];
const deleteItem = jest.spyOn(secureStore, 'deleteItem');
const deleteNow = deleteItem.getMockImplementation()!;

beforeEach(async () => {
  requests.length = 0;
  // The backend never answers: nobody's session may depend on it.
  ObluneClient.client.defaults.adapter = (config: InternalAxiosRequestConfig) => {
    requests.push(config.url!);
    return new Promise(() => {});
  };
  await startSession(tokensOf(1));
  keepAuthenticatedUser(userData(1), get(TokenCountAtom));
  set(DraftAtom, 'typed');
});

/** Stops the end of the session in its middle, where the tokens are being deleted. */
async function beginToEnd() {
  let goOn = () => {};
  const held = new Promise<void>((resolve) => (goOn = resolve));
  deleteItem.mockImplementation((key) => held.then(() => deleteNow(key)));
  const ended = clearSession();
  while (!deleteItem.mock.calls.length) await new Promise((resolve) => setTimeout(resolve));
  return { ended, goOn };
}
afterEach(() => deleteItem.mockReset().mockImplementation(deleteNow));

test('nothing that arrives while the session ends outlasts it', async () => {
  const session = get(TokenCountAtom);
  const { ended, goOn } = await beginToEnd();
  expect(get(UserDataAtom)).toBeNull();

  keepAuthenticatedUser(userData(1), session);
  expect(get(UserDataAtom)).toBeNull();
  set(DraftAtom, 'typed late');
  await persistOptions.persister.persistClient({
    timestamp: Date.now(),
    buster: '',
    clientState: { mutations: [], queries: [{ queryKey: ['GetPublicProfilePage'], state: {} } as never] },
  });
  goOn();
  await ended;
  keepAuthenticatedUser(userData(1), session);

  expect([get(UserDataAtom), get(DraftAtom), get(AccessTokenAtom), ObluneClient.getTokens()]).toEqual([
    null,
    '',
    null,
    null,
  ]);
  expect(AppStorage.getAllKeys()).toEqual([]);
});

test('tokens that were asked for before the end are nobody’s after it', async () => {
  const refresh = jest.spyOn(ObluneClient, 'forceTokenRefresh').mockImplementation(async () => {
    await clearSession();
    return tokensOf(1);
  });
  await expect(refreshSession()).rejects.toThrow(SessionEndedError);
  expect(ObluneClient.getTokens()).toBeNull();
  refresh.mockRestore();
});

test('two that end the session at once end it once, and its notifications with it', async () => {
  const giveUpToken = jest.spyOn(push, 'giveUpToken');
  await Promise.all([clearSession(), clearSession()]);
  expect([requests, giveUpToken.mock.calls.length]).toEqual([['/auth/sign-out'], 1]);
});

test('a sign-in that comes meanwhile waits for the end and lasts', async () => {
  const { ended, goOn } = await beginToEnd();
  const started = startSession(tokensOf(2));
  goOn();
  await Promise.all([ended, started]);
  expect([ObluneClient.getTokens(), get(AccessTokenAtom)]).toEqual([tokensOf(2), tokensOf(2).accessToken]);
});

test('the next user’s session is another one, and no key of it names a token', async () => {
  const first = get(TokenCountAtom);
  await startSession(tokensOf(2));
  expect(get(TokenCountAtom)).not.toBe(first);
  keepAuthenticatedUser(userData(2), get(TokenCountAtom));
  keepAuthenticatedUser(userData(1), first);
  expect(get(UserDataAtom)?.user.id).toBe(2);

  queryClient.setQueryData(authenticatedUserQuery(get(TokenCountAtom)).queryKey, userData(2));
  const keys = JSON.stringify(
    queryClient
      .getQueryCache()
      .getAll()
      .map(({ queryKey }) => queryKey),
  );
  expect(keys).not.toContain(tokensOf(2).accessToken);
});

test.each([
  ['missing', () => null],
  ['damaged', () => '{"accessToken"'],
  [
    'not to be decrypted',
    () => {
      throw new Error('Could not decrypt the value');
    },
  ],
])('a start signs the user out whose tokens are %s', async (_name, read) => {
  set(AccessTokenAtom, null);
  const readItem = jest.spyOn(secureStore, 'getItem').mockImplementation(read);
  expect(ObluneClient.getTokens()).toBeNull();
  set(UserDataAtom, userData(1));

  forgetUserWithoutSession();
  expect(get(UserDataAtom)).toBeNull();
  await clearSession();
  expect([AppStorage.getAllKeys(), requests]).toEqual([[], []]);
  readItem.mockRestore();
});

test.each([
  ['without a connection', false],
  ['that comes without profiles', true],
])('a refresh %s leaves the user as they were', async (_name, isOnline) => {
  onlineManager.setOnline(isOnline);
  ObluneClient.client.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    if (!isOnline) throw new AxiosError('Network Error');
    return {
      status: 200,
      statusText: '',
      data: { data: { user: { id: 1, profiles: null } } },
      headers: {},
      config,
    };
  };
  queryClient.setQueryData(authenticatedUserQuery(get(TokenCountAtom)).queryKey, userData(1));
  expect(await fetchAuthenticatedUser()).toEqual(userData(1));
  expect(get(UserDataAtom)?.user.id).toBe(1);
  onlineManager.setOnline(true);
});
