import { formatNumber } from '#/transformers/formatting/numbers';

export interface ArtistChatChannelPreview {
  cid: string;
  chatChannelExternalId: string;
  name: string;
  picture?: string;
  avatarColourMix: number;
  memberCount?: number;
  unreadCount: number;
  formattedUnreadCount: string;
}

/** What is read of a channel of the chat service. */
interface ServiceChannel {
  cid: string;
  id?: string;
  data?: object;
  countUnread(): number;
}

interface ServiceChannelData {
  name?: string;
  image?: string;
  avatarColourMix?: unknown;
  member_count?: number;
}

export const transformArtistChatChannelPreviews = (channels: ServiceChannel[]): ArtistChatChannelPreview[] =>
  channels.flatMap((channel) => {
    if (!channel.id) return [];

    const { name, image, avatarColourMix, member_count }: ServiceChannelData = channel.data ?? {};
    const unreadCount = channel.countUnread();
    return {
      cid: channel.cid,
      chatChannelExternalId: channel.id,
      name: name ?? '',
      picture: image,
      avatarColourMix: typeof avatarColourMix === 'number' ? avatarColourMix : 1,
      memberCount: member_count,
      unreadCount,
      formattedUnreadCount: formatNumber(unreadCount),
    };
  });
