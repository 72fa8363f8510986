import { renderHook } from '@testing-library/react';
import { AxiosError, type InternalAxiosRequestConfig } from 'axios';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { AuthContext } from '#/hooks/auth/useAuth';
import { navigateToAccountSuspended } from '#/navigation/navigateTo';
import { appReferrerAtom, deepLinkParamsAtom } from '#/states/Navigation/deepLinkAtoms';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import { requestIdToken } from './requestIdToken';
import { useGoogleSignIn } from './useGoogleSignIn';
import { useSignIn } from './useSignIn';

jest.mock('#/navigation/navigateTo', () => ({ navigateToAccountSuspended: jest.fn() }));
jest.mock('./requestIdToken', () => ({ requestIdToken: jest.fn() }));
jest.mock('./useNavigateToUserOpeningScreen', () => ({
  useNavigateToUserOpeningScreen: () => ({ navigateOpeningScreen: jest.fn() }),
}));

const userData = (id: number) => ({ user: { id, email: 'a@b.c', profiles: [] } }) as unknown as UserData;
const tokensOf = (id: number) => ({
  accessToken: `e30.${btoa(JSON.stringify({ sub: id, email: 'a@b.c' }))}.`,
  refreshToken: 'refresh',
});

const steps: string[] = [];
const step = (name: string) => async () => void steps.push(name);
const auth = {
  clearAuthUser: step('clear'),
  setAuthUser: step('set'),
  refreshAuthUser: async () => userData(2),
  refreshAccessToken: async () => {},
};
const use = <Hook,>(hook: () => Hook) =>
  renderHook(hook, { wrapper: ({ children }) => <AuthContext value={auth}>{children}</AuthContext> }).result
    .current;

const bodies: any[] = [];
function answer(status: number, data: object) {
  ObluneClient.client.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    bodies.push(JSON.parse(config.data));
    const response = { status, statusText: '', data, headers: {}, config };
    if (status >= 400) throw new AxiosError(`Status ${status}`, 'ERR_BAD_REQUEST', config, {}, response);
    return response;
  };
}

beforeEach(() => {
  jest.clearAllMocks();
  steps.length = 0;
  bodies.length = 0;
  AppAtomStore.set(UserDataAtom, null);
  AppAtomStore.set(appReferrerAtom, 'FRIEND');
  AppAtomStore.set(deepLinkParamsAtom, { deep_link_sub1: 'LINK' });
});

const readReferrer = () => AppAtomStore.get(appReferrerAtom);

it('keeps who invited the person until they are in', async () => {
  answer(401, {});
  await expect(use(useSignIn).emailSignIn('a@b.c', 'secret')).rejects.toThrow('401');
  expect([steps, readReferrer()]).toEqual([[], 'FRIEND']);

  answer(200, tokensOf(2));
  await use(useSignIn).signUp({
    email: 'a@b.c',
    password: 'secret',
    referrer: 'FRIEND',
    subs: { deep_link_sub1: 'LINK' },
  });
  expect([bodies.at(-1).referrer, readReferrer()]).toEqual(['LINK', 'FRIEND']);

  await use(useSignIn).emailSignIn('a@b.c', 'secret');
  expect([readReferrer(), AppAtomStore.get(deepLinkParamsAtom)]).toEqual([undefined, undefined]);
});

it('leaves nothing of the last user to the next', async () => {
  answer(200, tokensOf(2));
  AppAtomStore.set(UserDataAtom, userData(1));
  await use(useSignIn).emailSignIn('a@b.c', 'secret');
  expect(steps).toEqual(['clear', 'set']);

  AppAtomStore.set(UserDataAtom, userData(2));
  await use(useSignIn).emailSignIn('a@b.c', 'secret');
  expect(steps).toEqual(['clear', 'set', 'set']);
});

it('shows a banned device the way to the support team, without a session', async () => {
  answer(403, { error: 'DEVICE_BANNED' });
  await use(useSignIn).emailSignIn('a@b.c', 'secret');
  expect(navigateToAccountSuspended).toHaveBeenCalledWith({ userIdentifier: 'a@b.c' });
  expect(steps).toEqual([]);
});

it.each([
  [401, 'warn', 'Google Sign-in not authorized.'],
  [403, 'warn', 'Google Sign-in request blocked.'],
  [500, 'error', 'Error doing google sign-in'],
] as const)('logs a sign-in refused with %i without the credential', async (status, level, message) => {
  jest.mocked(requestIdToken).mockResolvedValue({ idToken: 'credential', userId: 'g-1', email: 'a@b.c' });
  const log = jest.spyOn(LoggerService, level).mockReturnValue();
  answer(status, {});

  const isPassedOn = await use(useGoogleSignIn)().then(
    () => false,
    () => true,
  );
  expect(isPassedOn).toBe(level === 'warn');
  expect(log).toHaveBeenCalledWith(expect.stringContaining(message), expect.objectContaining({ status }));
  expect(JSON.stringify(log.mock.calls)).not.toContain('credential');
});
