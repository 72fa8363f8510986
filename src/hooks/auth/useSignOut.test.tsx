import { renderHook } from '@testing-library/react';

import { AppNavigationRef } from '#/navigation/AppNavigationRef';
import { showErrorToast } from '#/services/toast/systemToasts';
import { AuthContext } from './useAuth';
import { useSignOut } from './useSignOut';

jest.mock('#/services/toast/systemToasts', () => ({ showErrorToast: jest.fn() }));
jest.mock('#/platform/network', () => ({
  ...jest.requireActual('#/platform/network'),
  useNetwork: jest.fn(),
}));

const clearAuthUser = jest.fn().mockResolvedValue(undefined);
const dispatch = jest.spyOn(AppNavigationRef, 'dispatch').mockReturnValue(undefined);
jest.spyOn(AppNavigationRef, 'isReady').mockReturnValue(true);

function signOutFrom(route: string, { isOnline = true } = {}) {
  jest.clearAllMocks();
  jest.spyOn(AppNavigationRef, 'getCurrentRoute').mockReturnValue({ key: 'key', name: route } as never);
  const { useNetwork } = jest.requireMock('#/platform/network');
  useNetwork.mockReturnValue({ isConnected: isOnline, isInternetReachable: isOnline });
  const auth = { clearAuthUser } as never;
  return renderHook(useSignOut, {
    wrapper: ({ children }) => <AuthContext value={auth}>{children}</AuthContext>,
  }).result.current.signOut;
}
const outcome = () => [
  clearAuthUser.mock.calls.length,
  jest.mocked(showErrorToast).mock.calls.length,
  dispatch.mock.calls.length,
];

test.each([
  ['by hand', 'Settings', {}, {}, [1, 0, 1]],
  ['by hand, offline', 'Settings', { isOnline: false }, {}, [1, 0, 1]],
  ['by an expired session', 'Settings', {}, { hasSessionExpired: true }, [1, 1, 1]],
  ['by an expired session on the landing screen', 'Landing', {}, { hasSessionExpired: true }, [1, 0, 0]],
  [
    'not by a session that only seems expired offline',
    'Chat',
    { isOnline: false },
    { hasSessionExpired: true },
    [0, 0, 0],
  ],
])('signs out %s', async (_case, route, connection, options, expected) => {
  await signOutFrom(route, connection)(options);
  expect(outcome()).toEqual(expected);
});

test('a burst of refused requests signs out once', async () => {
  const signOut = signOutFrom('Settings');
  await Promise.all([signOut(), signOut(), signOut()]);
  expect(outcome()).toEqual([1, 0, 1]);
});
