import { isCommunityChannel, isPrivateChannel } from '#/transformers/chat-channel/channelKinds';
import type { ChannelsPage, ChatChannel, Filters, Sort } from '#/platform/chat/types';
import type { Place, PlaceChannel } from '#/platform/chat/createChannelList';

const NOT_FROZEN = { frozen: { $eq: false } };
const JOINED = { joined: { $eq: true } };
const PRIVATE = { type: 'messaging', channel_type: { $eq: 'private' } };
const COMMUNITY = { type: 'community', channel_type: { $eq: 'community' } };
const named = (text?: string): Filters => (text?.trim() ? { name: { $autocomplete: text.trim() } } : {});

export const PRIVATE_CHAT_CHANNELS_FILTERS: Filters = { ...PRIVATE, ...NOT_FROZEN, ...JOINED };
export const PRIVATE_CHAT_CHANNELS_REQUESTS_FILTERS: Filters = {
  ...PRIVATE,
  ...NOT_FROZEN,
  joined: { $eq: false },
};
export const PRIVATE_CHAT_CHANNELS_SEARCH_FILTERS = (text?: string): Filters => ({
  ...PRIVATE_CHAT_CHANNELS_FILTERS,
  ...named(text),
});
export const ARTIST_AND_COMMUNITY_CHAT_CHANNELS_FILTERS = (text?: string): Filters => ({
  ...NOT_FROZEN,
  ...JOINED,
  ...named(text),
  $or: [{ type: 'messaging', channel_type: { $eq: 'artist' } }, COMMUNITY],
});
export const SHARE_SHEET_CHANNELS_FILTERS = (text?: string): Filters => ({
  ...NOT_FROZEN,
  ...JOINED,
  ...named(text),
});
const oneOf = (id: string, userId: string): Filters => ({ id: { $eq: id }, members: { $in: [userId] } });
const CHAT_CHANNEL_I_AM_MEMBER = (id: string, userId: string): Filters => ({
  type: 'messaging',
  ...oneOf(id, userId),
});
const COMMUNITY_CHANNEL_I_AM_MEMBER = (id: string, userId: string): Filters => ({
  ...COMMUNITY,
  ...oneOf(id, userId),
});

/** Finds a channel only for those who belong to it. */
export const getMemberFilters = (id: string, userId: string) =>
  (isCommunityChannel(id) ? COMMUNITY_CHANNEL_I_AM_MEMBER : CHAT_CHANNEL_I_AM_MEMBER)(id, userId);

export const CHANNEL_LIST_SORT: Sort = [{ last_message_at: -1 }];
export const PINNED_FIRST_THEN_LAST_MSG: Sort = [{ pinned_at: -1 }, { last_message_at: -1 }];

export const getChannelListOptions = (messageLimit: number): ChannelsPage => ({
  limit: 15,
  message_limit: messageLimit,
  member_limit: 2,
});
export const CHANNEL_LIST_OPTIONS = getChannelListOptions(1);
/** Tells lists apart by what they ask for. */
export const getChannelListKey = (value: object, messageLimit = 1) =>
  `${JSON.stringify(value)}-${messageLimit}`;
/** What a conversation loads when it opens. */
export const CHANNEL_WATCH_MESSAGE_LIMIT = 12;

const isPrivate = ({ cid }: ChatChannel) => isPrivateChannel(cid);
const statusOf = ({ state }: ChatChannel) => state.membership?.status;

interface Rules {
  belongs(channel: ChatChannel): boolean;
  /** After a message in a channel that the client knows. */
  onMessage: Place;
  /** After a change of one's own membership, such as a pin. */
  onMembership: Place;
  /** Holds only what was searched for, and not every channel in which somebody writes. */
  isSearch?: boolean;
}

/** What a list does with one of its channels after an event. */
const placeBy =
  ({ belongs, onMessage, onMembership, isSearch }: Rules): PlaceChannel =>
  (channel, { type, member }, isListed) => {
    if (!belongs(channel)) return 'out';
    if (type === 'member.updated')
      return member?.user_id === channel.state.membership?.user_id ? onMembership : null;
    if (isListed) return onMessage;
    if (isSearch && /message/.test(type)) return null;
    // One from a later page has to come in now: the next page no longer holds it.
    return type === 'message.new' ? onMessage : 'first';
  };

const isConversation = (channel: ChatChannel) => isPrivate(channel) && statusOf(channel) === 'member';
const isRequest = (channel: ChatChannel) => isPrivate(channel) && statusOf(channel) === 'pending';
const isChatroom = (channel: ChatChannel) => !isPrivate(channel) && statusOf(channel) === 'member';

const chatrooms: Rules = { belongs: isChatroom, onMessage: 'up', onMembership: 'sorted' };

export const placeMessages = placeBy({ belongs: isConversation, onMessage: 'up', onMembership: 'sorted' });
export const placeSearchResults = placeBy({
  belongs: isConversation,
  onMessage: 'first',
  onMembership: 'first',
  isSearch: true,
});
export const placeRequests = placeBy({ belongs: isRequest, onMessage: 'first', onMembership: 'sorted' });
export const placeChatrooms = placeBy(chatrooms);
export const placeFoundChatrooms = placeBy({ ...chatrooms, isSearch: true });

/** The few rooms above the conversations ignore pins; only a room that was just joined comes in. */
export const placeStripRooms: PlaceChannel = (channel, { type }, isListed) => {
  if (!isChatroom(channel)) return 'out';
  const isNews = type === 'notification.added_to_channel' || (isListed && type !== 'member.updated');
  return isNews ? 'first' : null;
};
