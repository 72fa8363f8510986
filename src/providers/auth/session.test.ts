import type { InternalAxiosRequestConfig } from 'axios';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { persistOptions } from '#/core/query/offlineSnapshot';
import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { userScopeAtom } from '#/core/storage/atomWithStorage';
import { AppStorage } from '#/core/storage/stores';
import { AccessTokenAtom } from '#/states/Session/accessTokenAtom';
import { SessionNumberAtom } from '#/states/Session/sessionNumberAtom';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import { authenticatedUserKey, clearSession, keepAuthenticatedUser, startSession } from './session';

const { get, set } = AppAtomStore;
const DraftAtom = userScopeAtom('');

const tokensOf = (id: number) => ({
  accessToken: `e30.${btoa(JSON.stringify({ sub: id, email: 'a@b.c' }))}.`,
  refreshToken: `refresh-${id}`,
});
const userData = (id: number) => ({ user: { id, email: 'a@b.c', profiles: [] } }) as unknown as UserData;

let endAtBackend: () => void;
const requests: string[] = [];

beforeEach(async () => {
  requests.length = 0;
  ObluneClient.client.defaults.adapter = (config: InternalAxiosRequestConfig) =>
    new Promise((resolve) => {
      requests.push(config.url!);
      endAtBackend = () => resolve({ status: 200, statusText: '', data: {}, headers: {}, config });
    });
  await startSession(tokensOf(1));
  keepAuthenticatedUser(userData(1), get(SessionNumberAtom));
  set(DraftAtom, 'typed');
});

const untilBackendIsTold = async () => {
  while (requests.length === 0) await new Promise((resolve) => setTimeout(resolve));
};

test('nothing that arrives while the session ends outlasts it', async () => {
  const session = get(SessionNumberAtom);
  const ended = clearSession();
  await untilBackendIsTold();
  expect(get(UserDataAtom)).toBeNull();

  keepAuthenticatedUser(userData(1), session);
  set(DraftAtom, 'typed late');
  await persistOptions.persister.persistClient({
    timestamp: Date.now(),
    buster: '',
    clientState: { mutations: [], queries: [{ queryKey: ['GetPublicProfilePage'] } as never] },
  });
  endAtBackend();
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

test('two that end the session at once end it once', async () => {
  const both = [clearSession(), clearSession()];
  await untilBackendIsTold();
  endAtBackend();
  await Promise.all(both);
  expect(requests).toEqual(['/auth/sign-out']);
});

test('a sign-in that comes meanwhile waits for the end and lasts', async () => {
  const ended = clearSession();
  await untilBackendIsTold();
  const started = startSession(tokensOf(2));
  endAtBackend();
  await Promise.all([ended, started]);
  expect([ObluneClient.getTokens(), get(AccessTokenAtom)]).toEqual([tokensOf(2), tokensOf(2).accessToken]);
});

test('the next user’s session is another one, and no key of it names a token', async () => {
  const first = get(SessionNumberAtom);
  await startSession(tokensOf(2));
  expect(get(SessionNumberAtom)).not.toBe(first);
  keepAuthenticatedUser(userData(1), first);
  keepAuthenticatedUser(userData(2), get(SessionNumberAtom));
  expect(get(UserDataAtom)?.user.id).toBe(2);

  queryClient.setQueryData(authenticatedUserKey(get(SessionNumberAtom)), userData(2));
  const keys = JSON.stringify(
    queryClient
      .getQueryCache()
      .getAll()
      .map(({ queryKey }) => queryKey),
  );
  expect(keys).not.toContain(tokensOf(2).accessToken);
});
