import { AppNavigationRef } from '#/navigation/AppNavigationRef';
import { network } from '#/platform/network';
import { clearSession } from '#/services/session/session';
import { showErrorToast, showSuccessToast } from '#/services/toast/systemToasts';
import { signOut } from './useSignOut';

jest.mock('#/services/toast/systemToasts', () => ({
  showErrorToast: jest.fn(),
  showSuccessToast: jest.fn(),
}));
jest.mock('#/services/session/session', () => ({ clearSession: jest.fn() }));

const EXPIRED = 'Your session has expired. Please log in again.';

const dispatch = jest.spyOn(AppNavigationRef, 'dispatch').mockReturnValue(undefined);
jest.spyOn(AppNavigationRef, 'isReady').mockReturnValue(true);

function standOn(route: string, { isOnline = true } = {}) {
  jest.clearAllMocks();
  // Each case comes long after the one before.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  jest.spyOn(AppNavigationRef, 'getCurrentRoute').mockReturnValue({ key: 'key', name: route } as never);
  jest.spyOn(network, 'current').mockReturnValue({ isConnected: isOnline, isInternetReachable: isOnline });
}
const outcome = () => [
  jest.mocked(clearSession).mock.calls.length,
  [...jest.mocked(showErrorToast).mock.calls, ...jest.mocked(showSuccessToast).mock.calls].flat().join(),
  dispatch.mock.calls.length,
];

test.each([
  ['by hand', 'Settings', {}, {}, [1, '', 1]],
  ['by hand, offline', 'Settings', { isOnline: false }, {}, [1, '', 1]],
  ['by an expired session', 'Settings', {}, { hasSessionExpired: true }, [1, EXPIRED, 1]],
  [
    'by the end of the account',
    'Settings',
    {},
    { hasSessionExpired: true, reason: 'ACCOUNT_DELETED' },
    [1, 'Your account has been deleted.', 1],
  ],
  ['by a ban', 'Settings', {}, { hasSessionExpired: true, reason: 'DEVICE_BANNED' }, [1, '', 1]],
  ['by an expired session on the landing screen', 'Landing', {}, { hasSessionExpired: true }, [1, '', 0]],
  [
    'not by a session that only seems expired offline',
    'Chat',
    { isOnline: false },
    { hasSessionExpired: true },
    [0, '', 0],
  ],
])('signs out %s', async (_case, route, connection, options, expected) => {
  standOn(route, connection);
  await signOut(options);
  expect(outcome()).toEqual(expected);
});

test('a burst of refused requests signs out once', async () => {
  standOn('Settings');
  await Promise.all([signOut(), signOut(), signOut()]);
  expect(outcome()).toEqual([1, '', 1]);
});

test('a sign-out that was postponed offline happens as soon as the connection is back', async () => {
  standOn('Settings', { isOnline: false });
  await signOut({ hasSessionExpired: true });
  jest.spyOn(network, 'current').mockReturnValue({ isConnected: true, isInternetReachable: true });
  await signOut({ hasSessionExpired: true });
  expect(outcome()).toEqual([1, EXPIRED, 1]);
});
