import type { DspConnectionProvider } from '#/api/oblune/graphql/generated';
import type { DspConnector } from './DspConnector';
import { useAppleMusicConnector } from './useAppleMusicConnector';
import { useSpotifyConnector } from './useSpotifyConnector';

export function useDspConnectors(): Partial<Record<DspConnectionProvider, DspConnector>> {
  const AppleMusic = useAppleMusicConnector();
  const Spotify = useSpotifyConnector();
  return { AppleMusic, Spotify };
}
