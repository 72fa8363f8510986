import type { ChannelData, ChatMember, ChatMessage } from '../../../src/platform/chat/types';
import type { World } from '../../core/world';
import { areParted } from '../people/state';
import { lastSequence } from './events';
import {
  capabilitiesOf,
  mayKnowMembers,
  messagesFor,
  unreadCount,
  userOf,
  type Channel,
  type Member,
  type Message,
} from './state';
import { profileIdOf } from './token';

/** Nobody else is told who has refused an invitation or deleted a conversation. */
export function viewMember(
  world: World,
  { readUntil: _read, moreUnread: _more, deletedUntil: _deleted, status, ...member }: Member,
  viewer?: string,
): ChatMember {
  const isSecret = status === 'rejected' && member.user_id !== viewer;
  const user = userOf(world, member.user_id);
  if (viewer && areParted(world, profileIdOf(viewer), profileIdOf(member.user_id)))
    Object.assign(user, { online: undefined, last_active: undefined });
  return { ...member, status: isSecret ? 'pending' : status === 'left' ? 'member' : status, user };
}

export const viewData = (world: World, channel: Channel, viewer: string): ChannelData => ({
  ...channel.data,
  member_count: channel.members.size + channel.moreMembers,
  own_capabilities: capabilitiesOf(world, channel, viewer),
});

/** The text of a deleted message is gone for everybody. */
export function viewMessage(world: World, channel: Channel, message: Message, viewer: string): ChatMessage {
  const { userId, mentionedUserIds, quotedMessageId, reactions, fields, ...written } = message;
  const quoted = quotedMessageId && messagesFor(channel, viewer).find(({ id }) => id === quotedMessageId);
  const groups: ChatMessage['reaction_groups'] = {};
  for (const { type } of reactions) groups[type] = { count: (groups[type]?.count ?? 0) + 1 };
  return {
    ...(message.deleted_at ? {} : fields),
    ...written,
    ...(message.deleted_at && { text: '', attachments: [] }),
    user: userOf(world, userId),
    status: 'received',
    mentioned_users: mentionedUserIds.map((id) => userOf(world, id)),
    quoted_message: quoted
      ? viewMessage(world, channel, { ...quoted, quotedMessageId: undefined }, viewer)
      : undefined,
    reaction_groups: groups,
    own_reactions: reactions.filter((reaction) => reaction.userId === viewer).map(({ type }) => ({ type })),
  };
}

export interface ChannelQuery {
  messages?: { limit?: number; before?: string };
  members?: { limit?: number };
}

const MOST = 300;
export const limited = (limit: unknown, usual: number) =>
  Number.isInteger(limit) ? Math.min(MOST, Math.max(0, limit as number)) : usual;

/** Messages are for those who belong to the channel, invited ones included. */
export function viewChannel(world: World, channel: Channel, viewer: string, query: ChannelQuery = {}) {
  const { cid, id, type, members } = channel;
  const own = members.get(viewer);
  const before = query.messages?.before;
  const readable = messagesFor(channel, viewer);
  const earlier = before ? readable.filter(({ created_at }) => created_at < before) : readable;
  const page = earlier.slice(Math.max(0, earlier.length - limited(query.messages?.limit, 25)));

  const known = mayKnowMembers(world, channel, viewer) ? [...members.values()] : [];
  const shown = known.slice(0, limited(query.members?.limit, 30));
  if (own && !shown.includes(own)) shown.push(own);
  return {
    cid,
    id,
    type,
    seq: lastSequence(world),
    data: viewData(world, channel, viewer),
    members: shown.map((member) => viewMember(world, member, viewer)),
    messages: page.map((message) => viewMessage(world, channel, message, viewer)),
    has_older: page.length < earlier.length,
    last_message_at: (own ? readable : channel.messages).at(-1)?.created_at ?? null,
    unread: unreadCount(channel, viewer),
  };
}
