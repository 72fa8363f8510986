import { act } from '@testing-library/react';

import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { Analytics } from '#/services/analytics/Analytics';
import {
  DspConnectBannerDismissedAtom,
  DspProvidersEnabledAtom,
} from '#/states/MusicServices/musicServicesAtoms';
import { useDspConnectBanner } from './useDspConnectBanner';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ navigate() {} }) }));

const trackEvent = jest.spyOn(Analytics, 'trackEvent').mockReturnValue();

function render(connections: Record<string, string>) {
  queryClient.setQueryData(['GetUserDspConnections'], {
    userDspConnections: {
      connections: Object.entries(connections).map(([provider, status]) => ({ provider, status })),
    },
  });
  return renderAppHook(useDspConnectBanner).result;
}

beforeEach(() => {
  jest.clearAllMocks();
  AppAtomStore.set(DspProvidersEnabledAtom, true);
  AppAtomStore.set(DspConnectBannerDismissedAtom, false);
});

it.each([
  [{ Spotify: 'NOT_CONNECTED', AppleMusic: 'NOT_CONNECTED' }, ['Spotify', 'Apple Music']],
  [{ Spotify: 'NOT_CONNECTED', AppleMusic: 'DISCONNECTED', Unknown: 'NOT_CONNECTED' }, ['Spotify']],
  [{ Spotify: 'NOT_CONNECTED', AppleMusic: 'CONNECTED' }, null],
  [{ Spotify: 'DISCONNECTED' }, null],
  [{ Unknown: 'NOT_CONNECTED' }, null],
])('%j offers %j', (connections: Record<string, string>, offered) => {
  const { isVisible, providerUis } = render(connections).current;
  expect(isVisible ? providerUis.map(({ name }) => name) : null).toEqual(offered);
  expect(trackEvent).toHaveBeenCalledTimes(offered ? 1 : 0);
});

it('stays away once the person has said "later", and while the feature is off', () => {
  const result = render({ Spotify: 'NOT_CONNECTED' });
  act(() => result.current.handleDismiss());
  expect(result.current.isVisible).toBe(false);

  act(() => {
    AppAtomStore.set(DspConnectBannerDismissedAtom, false);
    AppAtomStore.set(DspProvidersEnabledAtom, false);
  });
  expect(result.current.isVisible).toBe(false);
});
