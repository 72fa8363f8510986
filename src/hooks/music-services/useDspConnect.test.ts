import { act } from '@testing-library/react';
import axios from 'axios';

import { DspConnectionProvider, DspConnectionStatus } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { endCurrentSession } from '#/core/session/currentSession';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { webAuthentication, type AuthorisationResult } from '#/platform/web-authentication';
import { Analytics } from '#/services/analytics/Analytics';
import { showErrorToast, showSuccessToast } from '#/services/toast/systemToasts';
import { useDspConnect } from './useDspConnect';

jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto/build/Crypto.types'),
  randomUUID: () => 'random',
}));
jest.mock('#/services/toast/systemToasts', () => ({
  showErrorToast: jest.fn(),
  showSuccessToast: jest.fn(),
}));
jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

const { Spotify, AppleMusic, Unknown } = DspConnectionProvider;
const authorise = jest.spyOn(webAuthentication, 'authorise');
const swap = jest.spyOn(axios, 'post');
const warn = jest.spyOn(LoggerService, 'warn').mockReturnValue();
const trackEvent = jest.spyOn(Analytics, 'trackEvent').mockReturnValue();
const invalidate = jest.spyOn(queryClient, 'invalidateQueries');

const render = () => renderAppHook(useDspConnect).result;

const answerWith = (fields: Record<string, string>): AuthorisationResult => ({
  type: 'success',
  url: `http://localhost/return/spotify-callback?${new URLSearchParams(fields).toString()}`,
});
const ALLOWED = answerWith({ state: 'random', code: 'the-code' });
const reasons = () => trackEvent.mock.calls.flatMap(([, properties]) => properties?.reason ?? []);

beforeEach(() => {
  jest.clearAllMocks();
  swap.mockResolvedValue({ data: {} });
});

it('hands Spotify’s permission to the backend', async () => {
  authorise.mockResolvedValue(ALLOWED);
  const standing = (status: DspConnectionStatus) => ({
    userDspConnections: { connections: [{ provider: Spotify, status, explain: null }] },
  });
  queryClient.setQueryData(['GetUserDspConnections'], standing(DspConnectionStatus.NOT_CONNECTED));
  const result = render();
  expect(await act(() => result.current.connect(Spotify))).toEqual({ success: true });
  expect(queryClient.getQueryData(['GetUserDspConnections'])).toEqual(
    standing(DspConnectionStatus.CONNECTED),
  );

  const asked = new URL(authorise.mock.calls[0]![0].url).searchParams;
  const [address, form] = swap.mock.calls[0]!;
  expect(address).toMatch(/\/spotify\/swap\/$/);
  expect(form).toBe('code=the-code');
  expect(asked.get('scope')).toBe('user-read-recently-played user-read-currently-playing');
  expect(invalidate).toHaveBeenCalledWith({ queryKey: ['GetUserDspConnections'] });
  expect(showSuccessToast).toHaveBeenCalledWith('Connected successfully');
});

it.each<[string, AuthorisationResult, string, number]>([
  ['the closed page', { type: 'cancel' }, 'auth_cancelled', 0],
  ['a refusal', answerWith({ state: 'random', error: 'access_denied' }), 'auth_cancelled', 0],
  ['a failing service', answerWith({ state: 'random', error: 'server_error' }), 'unexpected_error', 1],
  ['an answer to somebody else', answerWith({ state: 'foreign', code: 'the-code' }), 'unexpected_error', 1],
  ['a page that doesn’t open', { type: 'failure', error: new Error('No') }, 'unexpected_error', 1],
])('connects nothing after %s', async (_, answer, reason, toasts) => {
  authorise.mockResolvedValue(answer);
  const result = render();
  expect(await act(() => result.current.connect(Spotify))).toEqual({ success: false });
  expect(swap).not.toHaveBeenCalled();
  expect(reasons()).toEqual([reason]);
  expect(showErrorToast).toHaveBeenCalledTimes(toasts);
  expect(result.current.isPending).toBe(false);
});

it('never logs the permission or the user’s token', async () => {
  authorise.mockResolvedValue(ALLOWED);
  swap.mockRejectedValue(Object.assign(new Error('Status 400'), { config: { data: 'the-code' } }));
  const result = render();
  await act(() => result.current.connect(Spotify));
  expect(reasons()).toEqual(['unexpected_error']);
  expect(JSON.stringify(warn.mock.calls)).not.toContain('the-code');
});

it('waits 35 seconds for Spotify, and still shows a connection that comes later', async () => {
  jest.useFakeTimers();
  let answerLate: (answer: AuthorisationResult) => void = () => {};
  authorise.mockReturnValue(new Promise((resolve) => (answerLate = resolve)));
  const result = render();
  let connecting: Promise<unknown> = Promise.resolve();
  await act(async () => {
    connecting = result.current.connect(Spotify);
    await jest.advanceTimersByTimeAsync(34_999);
  });
  expect(result.current.getIsPending(Spotify)).toBe(true);

  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(await connecting).toEqual({ success: false });
  expect([reasons(), jest.mocked(showErrorToast).mock.calls]).toEqual([['auth_cancelled'], []]);

  answerLate(ALLOWED);
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(invalidate).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

it.each([Spotify, AppleMusic])('%s is connected for nobody who signs in meanwhile', async (provider) => {
  jest
    .mocked(obluneFetch)
    .mockReturnValue(async () => ({ generateAppleMusicDeveloperToken: { token: 'dev' } }) as never);
  authorise.mockImplementation(async () => {
    endCurrentSession();
    return answerWith({ state: 'random', code: 'the-code', user_token: 'of somebody else' });
  });
  const result = render();
  expect(await act(() => result.current.connect(provider))).toEqual({ success: false });
  expect(jest.mocked(obluneFetch).mock.calls.map(([document]) => String(document))).not.toContainEqual(
    expect.stringContaining('DspConnectAppleMusic'),
  );
  expect([showSuccessToast, showErrorToast].flatMap((show) => jest.mocked(show).mock.calls)).toEqual([]);
});

it('opens one page however often Apple Music is pressed, and none for a service that it doesn’t know', async () => {
  jest
    .mocked(obluneFetch)
    .mockReturnValue(async () => ({ generateAppleMusicDeveloperToken: { token: 'dev' } }) as never);
  authorise.mockResolvedValue({ type: 'cancel' });
  const result = render();
  const results = await act(() =>
    Promise.all([AppleMusic, AppleMusic, Unknown].map((provider) => result.current.connect(provider))),
  );
  expect(results.map(({ success }) => success)).toEqual([false, false, false]);
  expect(authorise).toHaveBeenCalledTimes(1);
  expect(trackEvent.mock.calls).toEqual([['Dsp ConnectInitiated', { provider: AppleMusic }]]);
});
