/** The values of a channel's field `channel_type` on the chat service. */
export const ChannelType = {
  Private: 'private',
  Artist: 'artist',
  Community: 'community',
  Unknown: 'unknown',
} as const;
export type ChannelType = (typeof ChannelType)[keyof typeof ChannelType];

export const OBLUNE_GLOBAL_CHANNEL_ID = 'oblune-global';

const holds = (marker: string) => (id?: string | null) => !!id?.includes(marker);

/** The kind of a channel stands in its id, with or without the service's type before it. */
export const isPrivateChannel = holds('private-channel');
export const isArtistChannel = holds('artist-channel');
export const isCommunityChannel = holds('community-channel');
export const isArtistOrCommunityChannel = (id?: string | null) =>
  isArtistChannel(id) || isCommunityChannel(id);

export const getStreamChannelTypeFromChannelId = (id: string) =>
  isCommunityChannel(id) ? 'community' : 'messaging';
