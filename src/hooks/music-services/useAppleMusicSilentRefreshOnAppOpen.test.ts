import { act } from '@testing-library/react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { Analytics } from '#/services/analytics/Analytics';
import { appleMusic } from '#/services/music-services/appleMusic';
import { showErrorToast } from '#/services/toast/systemToasts';
import { useAppleMusicSilentRefreshOnAppOpen } from './useAppleMusicSilentRefreshOnAppOpen';

jest.mock('#/services/toast/systemToasts', () => ({ showErrorToast: jest.fn() }));
jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

const trackEvent = jest.spyOn(Analytics, 'trackEvent').mockReturnValue();
const renew = jest.spyOn(appleMusic, 'renewUserToken');

const hold = (status: string) =>
  queryClient.setQueryData(['GetUserDspConnections'], {
    userDspConnections: { connections: [{ provider: 'AppleMusic', status }] },
  });

it.each([
  ['CONNECTED', 'user-token', ['Attempted', 'Succeeded']],
  ['CONNECTED', null, ['Attempted', 'Failed']],
  ['DISCONNECTED', 'user-token', []],
  ['NOT_CONNECTED', 'user-token', []],
])('a connection that is %s, with the token %s, is renewed once: %j', async (status, token, steps) => {
  trackEvent.mockClear();
  renew.mockResolvedValue(token);
  jest.mocked(obluneFetch).mockReturnValue(
    async () =>
      ({
        generateAppleMusicDeveloperToken: { token: 'dev' },
        dspConnectAppleMusic: { success: true },
      }) as never,
  );
  hold(status);
  renderAppHook(useAppleMusicSilentRefreshOnAppOpen);
  await act(async () => hold('DISCONNECTED'));
  await act(async () => hold('CONNECTED'));

  const tracked = trackEvent.mock.calls.map(([name]) => name.replace('Dsp SilentRefresh', ''));
  expect(tracked).toEqual(steps);
  expect(showErrorToast).not.toHaveBeenCalled();
});
