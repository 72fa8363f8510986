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
  async clearAuthUser() {
    await Promise.resolve();
    steps.push('clear');
  },
  setAuthUser: step('set'),
  refreshAuthUser: async () => userData(2),
  refreshAccessToken: async () => {},
};
const mount = <Hook,>(hook: () => Hook) =>
  renderHook(hook, { wrapper: ({ children }) => <AuthContext value={auth}>{children}</AuthContext> });
const use = <Hook,>(hook: () => Hook) => mount(hook).result.current;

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
  ObluneClient.storeAccessTokens(tokensOf(1));
  await use(useSignIn).emailSignIn('a@b.c', 'secret');
  expect(steps).toEqual(['clear', 'set']);

  ObluneClient.storeAccessTokens(tokensOf(2));
  await use(useSignIn).emailSignIn('a@b.c', 'secret');
  expect(steps).toEqual(['clear', 'set', 'set']);
});

describe('a log-in that answers late', () => {
  const answers: ((id: number) => void)[] = [];
  beforeEach(() => {
    answers.length = 0;
    jest
      .spyOn(ObluneClient, 'login')
      .mockImplementation(() => new Promise((resolve) => answers.push((id) => resolve(tokensOf(id)))));
  });
  afterEach(() => jest.mocked(ObluneClient.login).mockRestore());

  it('signs nobody in once its screen has been left', async () => {
    const { result, unmount } = mount(useSignIn);
    const signingIn = result.current.emailSignIn('a@b.c', 'secret');
    unmount();
    answers[0]!(2);
    await signingIn;
    expect([steps, readReferrer()]).toEqual([[], 'FRIEND']);
  });

  it('does not replace the next one', async () => {
    const both = [1, 2].map(() => use(useSignIn).emailSignIn('a@b.c', 'secret'));
    answers[1]!(2);
    await both[1];
    AppAtomStore.set(UserDataAtom, userData(2));
    answers[0]!(1);
    await both[0];
    expect(steps).toEqual(['set']);
  });
});

it('leads the new person in although their arrival has taken the screen away', async () => {
  answer(200, tokensOf(2));
  const { result, unmount } = mount(useSignIn);
  const { signUp, emailSignIn } = result.current;
  await signUp({ email: 'a@b.c', password: 'secret' });
  AppAtomStore.set(UserDataAtom, userData(2));
  const signingIn = emailSignIn('a@b.c', 'secret');
  unmount();
  await signingIn;
  expect([steps, readReferrer()]).toEqual([['set', 'set'], undefined]);
});

it.each([
  ['signs in when the account turns out to be there', 409, 200, undefined],
  ['does so whatever the backend calls it', 400, 200, undefined],
  ['says that the address is taken when the password is another', 409, 401, 'auth/email-already-in-use'],
  ['leaves other refusals as they are', 400, 401, 'ERR_TAKEN'],
])('a second sign-up %s', async (_name, refusal, status, code) => {
  jest
    .spyOn(ObluneClient, 'signUp')
    .mockRejectedValueOnce(new AxiosError('Taken', 'ERR_TAKEN', undefined, {}, { status: refusal } as never));
  answer(status, tokensOf(2));
  const failure = await use(useSignIn)
    .signUp({ email: 'a@b.c', password: 'secret' })
    .catch((error) => error);
  expect([failure?.code, steps]).toEqual([code, code ? [] : ['set']]);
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
