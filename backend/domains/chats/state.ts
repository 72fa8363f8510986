import type { ChannelData, ChatMember, ChatMessage, ChatUser } from '../../../src/platform/chat/types';
import { worldState, type World } from '../../core/world';
import { areParted, people } from '../people/state';
import { cidOf, newChannel } from './records';
import { seedChannels } from './seeds';
import { profileIdOf } from './token';

export interface Member extends Omit<ChatMember, 'user' | 'status'> {
  /** "left" is only for conversations of two: the next message that may reach them brings them back. */
  status: ChatMember['status'] | 'left';
  readUntil: string;
  /** They have deleted whatever was written until then. */
  deletedUntil?: string;
  /** Unread ones that are older than what the service still keeps. */
  moreUnread?: number;
}

type Written = Pick<ChatMessage, 'id' | 'type' | 'text' | 'attachments' | 'created_at' | 'deleted_at'>;

/** As it was written, with the fields that the service doesn't read. */
export interface Message extends Written {
  userId: string;
  mentionedUserIds: string[];
  quotedMessageId?: string;
  reactions: { type: string; userId: string }[];
  fields: Pick<ChatMessage, 'oblune_data' | 'is_quick_message' | 'source_screen' | 'system_message'>;
}

export interface JoinCondition {
  type: 'COLLECT_ITEM' | 'FOLLOW_ARTIST' | 'LOCATION';
  /** Profile ids, country codes or item ids, by the type. */
  values: string[];
  combinator: 'AND' | 'OR' | null;
}

export interface JoinRequest {
  createdAt: string;
  status: 'ACCEPTED' | 'PENDING' | 'REJECTED';
}

/** What the product knows of a room besides what the chat service does. */
export interface Room {
  tagColour: string;
  description: string | null;
  /** Whether profiles join at once, without a request. */
  isPublic: boolean;
  /** The primary artist first. */
  artistIds: number[];
  conditions: JoinCondition[];
  /** By profile id. */
  requests: Map<number, JoinRequest>;
}

export interface Channel {
  cid: string;
  id: string;
  type: string;
  /** The product's own id of it. */
  number: number;
  data: ChannelData;
  /** By chat user id. */
  members: Map<string, Member>;
  /** Who may not write, also after coming back: until when, or null for good. By chat user id. */
  bans: Map<string, string | null>;
  /** Who has joined, but is no member on the chat service yet. By chat user id. */
  entering: Set<string>;
  /** How many belong to it besides those that are known. */
  moreMembers: number;
  /** The oldest first. */
  messages: Message[];
  /** Null for a private conversation. */
  room: Room | null;
}

interface ChatsState {
  /** By cid. */
  channels: Map<string, Channel>;
  /** Who is there, or when they last were. */
  users: Map<string, Pick<ChatUser, 'online' | 'last_active'>>;
  /** A profile's own order of its rooms, by profile id. */
  positions: Map<number, number[]>;
  /** Whether people write back while nobody is using their phone. */
  isAnswering: boolean;
  /** How long the service takes to make somebody who joins a member. */
  joinDelayMs: number;
}

export const chats = worldState((world: World): ChatsState => ({
  channels: new Map(seedChannels(world).map((channel) => [channel.cid, channel])),
  users: new Map(),
  positions: new Map(),
  isAnswering: true,
  joinDelayMs: 0,
}));

export const channelById = (world: World, id: string) => chats(world).channels.get(cidOf(id));

export const nextNumber = (world: World) =>
  Math.max(...[...chats(world).channels.values()].map(({ number }) => number)) + 1;

export function addChannel(world: World, fields: Parameters<typeof newChannel>[0]) {
  const channel = newChannel(fields);
  chats(world).channels.set(channel.cid, channel);
  return channel;
}

export function userOf(world: World, id: string): ChatUser {
  const person = people(world).byId.get(profileIdOf(id));
  if (!person || person.isDeleted) return { id };
  return {
    id,
    profileId: person.id,
    name: person.name,
    displayName: person.name,
    handle: person.handle,
    image: person.picture ?? undefined,
    avatarColourMix: person.avatarColourMix,
    role: person.roleLevel === 'ADMIN' ? 'admin' : 'user',
    online: person.isOnline,
    ...chats(world).users.get(id),
  };
}

export function isBanned(world: World, { bans }: Channel, userId: string) {
  const until = bans.get(userId);
  return until === null || (until !== undefined && until > world.clock.now().toISOString());
}

const WRITING = ['send-message', 'send-reply', 'send-reaction', 'delete-own-message'];
const MODERATING = ['ban-channel-members', 'delete-any-message'];

/** Whether a channel is among somebody's own, invitations included. */
export const belongs = ({ members }: Channel, userId: string) =>
  ['member', 'pending'].includes(members.get(userId)?.status ?? '');

export const partnerOf = ({ room, members }: Channel, userId: string) =>
  room ? undefined : [...members.values()].find(({ user_id }) => user_id !== userId);

/** Why nobody may write to the other one of a conversation of two. */
export function refusalOf(world: World, channel: Channel, userId: string) {
  const partner = partnerOf(channel, userId);
  if (!partner) return null;
  const partnerId = profileIdOf(partner.user_id);
  if (people(world).byId.get(partnerId)?.isDeleted !== false) return 'RECIPIENT_GONE';
  return areParted(world, profileIdOf(userId), partnerId) ? 'RECIPIENT_REFUSES' : null;
}

/** What somebody can still read of a channel that they belong to. */
export function messagesFor(channel: Channel, userId: string) {
  const { deletedUntil } = channel.members.get(userId) ?? {};
  if (!belongs(channel, userId)) return [];
  return deletedUntil ? channel.messages.filter((one) => one.created_at > deletedUntil) : channel.messages;
}

export const isModerator = (world: World, channel: Channel, userId: string) =>
  channel.members.get(userId)?.channel_role === 'channel_moderator' || userOf(world, userId).role === 'admin';

/** Who belongs to a private room is known to those who belong to it themselves, and to staff. */
export const mayKnowMembers = (world: World, { room, members }: Channel, userId: string) =>
  !room ||
  room.isPublic ||
  members.get(userId)?.status === 'member' ||
  userOf(world, userId).role === 'admin';

export function capabilitiesOf(world: World, channel: Channel, userId: string): string[] {
  const member = channel.members.get(userId);
  if (member?.status !== 'member') return [];
  const mayWrite =
    !channel.data.frozen && !isBanned(world, channel, userId) && !refusalOf(world, channel, userId);
  // A conversation of two has no moderator.
  const mayModerate = channel.room !== null && isModerator(world, channel, userId);
  return [...(mayWrite ? WRITING : []), ...(mayModerate ? MODERATING : [])];
}

/** Who has come or gone is shown, but nobody has to read it: a popular room would always hold something new. */
export const isNews = ({ fields }: Pick<Message, 'fields'>) =>
  fields.oblune_data?.type !== 'MemberMessageFailed';

const isUnread = (message: Message, { user_id, readUntil }: Member) =>
  message.userId !== user_id && message.created_at > readUntil && !message.deleted_at && isNews(message);

export function unreadCount(channel: Channel, userId: string) {
  const member = channel.members.get(userId);
  if (!member || !belongs(channel, userId)) return 0;
  return channel.messages.filter((message) => isUnread(message, member)).length + (member.moreUnread ?? 0);
}

export const unreadChannels = (world: World, userId: string) =>
  [...chats(world).channels.values()]
    .map((channel) => ({
      channel_id: channel.id,
      unread: unreadCount(channel, userId),
      is_request: channel.members.get(userId)?.status === 'pending',
    }))
    .filter(({ unread }) => unread > 0);
