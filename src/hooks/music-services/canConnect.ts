import { DspConnectionProvider } from '#/api/oblune/graphql/generated';
import { hasKey } from '#/platform/outsideServices';

/** What a service needs before anybody can connect their account. */
const IS_SET_UP: Partial<Record<DspConnectionProvider, boolean>> = {
  [DspConnectionProvider.AppleMusic]: hasKey('appleMusicAuthorizationUrl'),
  [DspConnectionProvider.Spotify]: hasKey('SPOTIFY_CLIENT_ID'),
};

export const canConnect = (provider: DspConnectionProvider) => IS_SET_UP[provider] ?? false;
export const canConnectAny = Object.values(IS_SET_UP).includes(true);
