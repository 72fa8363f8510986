import { DspConnectionProvider, StreamingProvider } from '#/api/oblune/graphql/generated';
import type { IconName } from '#/components/icons/Icon';

export interface ProviderUi {
  name: string;
  icon?: IconName;
}

const APPLE_MUSIC = { name: 'Apple Music', icon: 'dspAppleMusic' } as const;
const SPOTIFY = { name: 'Spotify', icon: 'dspSpotify' } as const;

const CONNECTION_PROVIDER_UI: Partial<Record<DspConnectionProvider, Required<ProviderUi>>> = {
  [DspConnectionProvider.AppleMusic]: APPLE_MUSIC,
  [DspConnectionProvider.Spotify]: SPOTIFY,
};

/** How a service that can be connected is shown; nothing for one that the app doesn't know. */
export const getDspProviderUi = (provider: DspConnectionProvider) => CONNECTION_PROVIDER_UI[provider];

export const STREAMING_PROVIDER_UI: Record<StreamingProvider, ProviderUi> = {
  [StreamingProvider.APPLE_MUSIC]: APPLE_MUSIC,
  [StreamingProvider.OBLUNE]: { name: 'Oblune' },
  [StreamingProvider.SEVEN_DIGITAL]: { name: '7digital' },
  [StreamingProvider.SPOTIFY]: SPOTIFY,
};

export const getStreamingProviderIcon = (provider: StreamingProvider) =>
  STREAMING_PROVIDER_UI[provider]?.icon;

/** Blurs artwork and faces that only people with a connected service may see. */
export const DSP_IMAGE_BLUR_RADIUS = 80;
