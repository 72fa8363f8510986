import {
  ChatChannelType,
  type ChatChannelFragment,
  type PaginatedChatChannelsFragment,
} from '#/api/oblune/graphql/generated';
import { transformPaginatedData } from '#/transformers/paging/paging';
import { readEach } from '#/transformers/readEach';
import { getProfileColourId } from '#/utils/profileColours';

interface ChatChannelMetadata {
  artistProfileId?: number;
  avatarColourMix: number;
  itemId?: number;
  toProfileId?: number;
  fromProfileId?: number;
  trigger?: string;
  /** The artist's room that a message request comes from. */
  artistChatTag?: { name: string; colour: string; picture?: string | null };
}

export interface ChatChannel {
  chatChannelId: number | null;
  /** The channel's id on the chat service. */
  chatChannelExternalId: string;
  name: string;
  picture: string | null;
  type: ChatChannelType;
  tagColour: string;
  joined: boolean;
  /** Holds what belongs to the channel's type. */
  metadata: Partial<ChatChannelMetadata>;
}

/** The backend and the chat service spell the same keys differently. */
export function transformChatChannelMetadata(metadata: object | null | undefined): ChatChannelMetadata {
  const values = (metadata ?? {}) as Record<string, any>;
  const first = (...keys: string[]) =>
    keys.map((key) => values[key]).find((value) => value !== null && value !== undefined);
  // Nothing says how they are written.
  const toId = (value?: string | number) => (value === undefined ? undefined : Number(value));

  // A channel that was written back as a record carries the model's own key.
  const artistId = first('profileId', 'profile_id', 'artistProfileId');
  return {
    artistProfileId: toId(artistId),
    avatarColourMix: first('avatarColourMix', 'avatar_colour_mix') ?? getProfileColourId(artistId),
    itemId: toId(first('itemId', 'item_id')),
    toProfileId: toId(first('toProfileId', 'to_profile_id')),
    fromProfileId: toId(first('fromProfileId', 'from_profile_id')),
    trigger: first('trigger'),
    artistChatTag: first('artistChatTag', 'artist_chat_tag'),
  };
}

function metadataOfType({ chatChannelType, metadata }: ChatChannelFragment): Partial<ChatChannelMetadata> {
  const { artistProfileId, avatarColourMix, itemId, toProfileId, fromProfileId } =
    transformChatChannelMetadata(metadata);
  switch (chatChannelType) {
    case ChatChannelType.ARTIST:
      return { artistProfileId, avatarColourMix };
    case ChatChannelType.ITEM:
      return { itemId };
    case ChatChannelType.PRIVATE:
      return { toProfileId, fromProfileId };
    default:
      return {};
  }
}

export const transformChatChannel = (channel: ChatChannelFragment): ChatChannel => ({
  chatChannelId: channel.chatChannelId ?? null,
  chatChannelExternalId: channel.externalChannelId,
  name: channel.name,
  picture: channel.picture ?? null,
  type: channel.chatChannelType,
  tagColour: channel.tagColour,
  joined: channel.joined,
  metadata: metadataOfType(channel),
});

export const transformChatChannels = (channels: ChatChannelFragment[]) =>
  readEach(channels, transformChatChannel);

export const transformPaginatedChatChannels = (page: PaginatedChatChannelsFragment) =>
  transformPaginatedData(page, transformChatChannel);

export const transformChatChannelToFragment = (channel: ChatChannel): ChatChannelFragment => ({
  __typename: 'ChatRoom',
  externalChannelId: channel.chatChannelExternalId,
  chatChannelId: channel.chatChannelId,
  name: channel.name,
  picture: channel.picture,
  chatChannelType: channel.type,
  joined: channel.joined,
  tagColour: channel.tagColour,
  metadata: channel.metadata,
});
