import { randomUUID } from 'node:crypto';

import type { ChatEvent, ChatUser, MessageDraft } from '../../../src/platform/chat/types';
import { forgetRequest } from '../../core/repeats';
import type { World } from '../../core/world';
import { countTask } from '../credits/state';
import { friendshipStatus } from '../friends/state';
import { bringNews, shorten } from '../notifications/news';
import { sendPush } from '../notifications/state';
import { areParted, people } from '../people/state';
import { wantsPush } from '../settings/preferences';
import { isConnected, mention, tell } from './events';
import { getStreakCount } from '../../../src/transformers/chat-channel/streak';
import { newMember } from './records';
import {
  belongs,
  chats,
  isNews,
  partnerOf,
  refusalOf,
  unreadChannels,
  unreadCount,
  userOf,
  type Channel,
  type Member,
  type Message,
} from './state';
import { profileIdOf } from './token';
import { viewData, viewMember, viewMessage } from './views';

/** What the chat service does to a channel; everybody concerned is told of each change. */

/** Whoever has turned a conversation down or deleted it hears no more of it. */
const everybody = (channel: Channel) => [...channel.members.keys()].filter((id) => belongs(channel, id));

const lastMoment = ({ messages }: Channel) => messages.at(-1)?.created_at ?? '';

const now = (world: World) => world.clock.now().toISOString();

function tellOfMember(
  world: World,
  channel: Channel,
  type: string,
  member: Member,
  { to = everybody(channel), by = member.user_id } = {},
) {
  tell(world, to, (viewer) => ({
    type,
    cid: channel.cid,
    member: viewMember(world, member, viewer),
    user: userOf(world, by),
    channel_custom: viewData(world, channel, viewer),
  }));
}

const tellOfMessage = (world: World, channel: Channel, type: string, message: Message) =>
  tell(world, everybody(channel), (viewer): ChatEvent => {
    const view = viewMessage(world, channel, message, viewer);
    const isCounted = type !== 'message.updated' && isNews(message);
    const unread = isCounted && {
      unread: unreadCount(channel, viewer),
      unread_channels: unreadChannels(world, viewer).length,
    };
    return { type, cid: channel.cid, message: view, user: view.user, ...unread };
  });

export const tellOfChannel = (world: World, channel: Channel) =>
  tell(world, everybody(channel), (viewer) => ({
    type: 'channel.updated',
    cid: channel.cid,
    channel_custom: viewData(world, channel, viewer),
  }));

/** No two messages of a channel share a timestamp, so that each timestamp identifies its message. */
function nextMoment(world: World, channel: Channel) {
  const last = Date.parse(lastMoment(channel)) || 0;
  return new Date(Math.max(world.clock.now().getTime(), last + 1)).toISOString();
}

/** Whoever has left a conversation of two is written to anew; strangers have to ask again. */
function bringBack(world: World, channel: Channel, member?: Member) {
  if (member?.status !== 'left') return;
  const { user_id } = member;
  const asker = partnerOf(channel, user_id)!.user_id;
  if (refusalOf(world, channel, asker)) return;
  const isFriend = friendshipStatus(world, profileIdOf(asker), profileIdOf(user_id)) === 'MUTUAL';
  addMember(world, channel, user_id, { status: isFriend ? 'member' : 'pending' });
}

type NewMessage = MessageDraft &
  Pick<Message, 'userId'> &
  Partial<Pick<Message, 'id' | 'type'>> & {
    /** It has cost credits, and earns none. */
    isPaid?: boolean;
    /** Nobody is notified of it: what is said with it follows, or it asks for no answer. */
    isQuiet?: boolean;
  };

function sayWithoutWords({ attachments, fields }: Message) {
  if (attachments.length > 0) return 'Sent a photo';
  return String(fields.oblune_data?.type).startsWith('Shared') ? 'Shared something' : 'Reacted to you';
}

/** Whoever is only asked to chat has been told of that. */
function notify(world: World, channel: Channel, message: Message) {
  const by = profileIdOf(message.userId);
  const author = people(world).byId.get(by);
  if (!author || !isNews(message)) return;
  const { room, data, id, members } = channel;
  const name = `=${author.handle}`;
  const text = shorten(message.text) || sayWithoutWords(message);
  const push = {
    title: room ? data.name : name,
    body: room ? `${name}: ${text}` : text,
    data: {
      notificationType: room ? 'CHAT_MESSAGE' : 'PRIVATE_MESSAGE',
      screen: 'Chat',
      chatChannelExternalId: id,
      image: author.picture ?? undefined,
    },
  };
  for (const { user_id, status } of members.values()) {
    const to = profileIdOf(user_id);
    const isToHear = status === 'member' && to !== by && !areParted(world, by, to);
    if (isToHear && wantsPush(world, to, room ? 'newMessage' : 'privateMessage')) sendPush(world, to, push);
  }
}

/** An id is the sender's: a message that comes again, because its answer was lost, is the same message. */
export function addMessage(world: World, channel: Channel, draft: NewMessage): Message {
  const known = channel.messages.find(({ id }) => id === draft.id);
  if (known) return known;

  bringBack(world, channel, partnerOf(channel, draft.userId));
  const { id = randomUUID(), userId, type = 'regular', text = '', attachments = [] } = draft;
  const { oblune_data, is_quick_message, source_screen, system_message, isPaid, isQuiet } = draft;
  const message: Message = {
    id,
    userId,
    type,
    text,
    attachments,
    created_at: nextMoment(world, channel),
    mentionedUserIds: draft.mentioned_user_ids ?? [],
    quotedMessageId: draft.quoted_message_id,
    reactions: [],
    fields: { oblune_data, is_quick_message, source_screen, system_message },
  };
  channel.messages.push(message);
  tellOfMessage(world, channel, 'message.new', message);
  if (!isQuiet) notify(world, channel, message);
  if (type === 'regular') {
    keepStreak(world, channel, message);
    if (!isPaid)
      countTask(world, profileIdOf(userId), channel.room ? 'ARTIST_CHANNEL_MESSAGE' : 'DIRECT_MESSAGE');
  }
  return message;
}

/** Continues the writer's streak, and announces it when it has grown. */
function keepStreak(world: World, channel: Channel, { userId, created_at }: Message) {
  const member = channel.members.get(userId);
  if (!member) return;
  const { oblune_data: habits = {} } = member;
  const streak_count = getStreakCount(habits.streak_count, habits.last_message_date, created_at, true);
  member.oblune_data = { ...habits, streak_count, last_message_date: created_at };
  if (streak_count !== habits.streak_count) tellOfMember(world, channel, 'member.updated', member);
}

export function deleteMessage(world: World, channel: Channel, message: Message) {
  message.deleted_at ??= now(world);
  forgetRequest(world, message);
  tellOfMessage(world, channel, 'message.deleted', message);
}

export function setReaction(
  world: World,
  channel: Channel,
  message: Message,
  { type, userId, isOn }: Message['reactions'][number] & { isOn: boolean },
) {
  const others = message.reactions.filter((one) => one.type !== type || one.userId !== userId);
  message.reactions = isOn ? [...others, { type, userId }] : others;
  tellOfMessage(world, channel, 'message.updated', message);
}

export function markRead(world: World, channel: Channel, member: Member) {
  const { user_id } = member;
  member.readUntil = lastMoment(channel);
  member.moreUnread = 0;
  const event = { cid: channel.cid, user: viewMember(world, member).user };
  tell(world, [user_id], (viewer) => ({
    ...event,
    type: 'notification.mark_read',
    unread_channels: unreadChannels(world, viewer).length,
  }));
  if (channel.data.channel_type !== 'private') return;
  const others = everybody(channel).filter((id) => id !== user_id);
  tell(world, others, () => ({ ...event, type: 'message.read' }));
}

export function addMember(world: World, channel: Channel, userId: string, fields: Partial<Member> = {}) {
  // Whoever comes back to a conversation of two keeps their streak, and what they deleted stays deleted.
  const { deletedUntil, oblune_data } = channel.members.get(userId) ?? {};
  const member = newMember({
    user_id: userId,
    created_at: now(world),
    readUntil: lastMoment(channel),
    deletedUntil,
    oblune_data,
    ...fields,
  });
  channel.members.set(userId, member);
  tellOfMember(world, channel, 'member.added', member);
  tellOfMember(world, channel, 'notification.added_to_channel', member, { to: [userId] });
  const asker = member.status === 'pending' && partnerOf(channel, userId);
  if (asker) bringNews(world, 'askedToChat', { by: profileIdOf(asker.user_id), to: profileIdOf(userId) });
  return member;
}

export function updateMember(world: World, channel: Channel, member: Member, fields: Partial<Member>) {
  Object.assign(member, fields);
  tellOfMember(world, channel, 'member.updated', member);
}

/** Whoever leaves sees the channel go; in a room the others see the member go. */
export function removeMember(world: World, channel: Channel, member: Member, by?: string) {
  const { user_id } = member;
  tellOfMember(world, channel, 'member.removed', member, { to: channel.room ? undefined : [user_id], by });
  if (channel.room) channel.members.delete(user_id);
  else member.status = 'left';
  tell(world, [user_id], () => ({ type: 'channel.hidden', cid: channel.cid }));
}

/** For the one who deletes it; the other keeps everything. */
export function deleteConversation(world: World, channel: Channel, member: Member) {
  member.deletedUntil = lastMoment(channel);
  removeMember(world, channel, member);
}

/** Whoever asked is told of an acceptance, but never of a refusal: nobody hears what they still write. */
export function answerInvite(world: World, channel: Channel, member: Member, isAccepted: boolean) {
  if (!isAccepted) {
    member.status = 'rejected';
    return tell(world, [member.user_id], () => ({ type: 'channel.hidden', cid: channel.cid }));
  }
  updateMember(world, channel, member, { status: 'member' });
  tellOfMember(world, channel, 'notification.invite_accepted', member);
}

const MINUTE = 60_000;
const LONGEST_TIMER = 2 ** 31 - 1;

/** The end of a longer one would have no date. */
const MOST_MINUTES = 2 ** 31 - 1;

export const isBanLength = (minutes: unknown) =>
  typeof minutes === 'number' && minutes >= 0 && minutes <= MOST_MINUTES;

/** For good, or for some minutes; with 0 the ban ends. */
export function banMember(world: World, channel: Channel, { user_id }: Member, minutes: number | null) {
  const length = (minutes ?? 0) * MINUTE;
  const end = new Date(world.clock.now().getTime() + length).toISOString();
  channel.bans.set(user_id, minutes === null ? null : end);
  const say = () => {
    const member = channel.members.get(user_id);
    if (member) tellOfMember(world, channel, 'capabilities.changed', member, { to: [user_id] });
  };
  say();
  if (length > 0) setTimeout(say, Math.min(length, LONGEST_TIMER)).unref();
}

/** All else about people comes from their profile, whatever their phone says. The others of their conversations see it. */
export function notePresence(world: World, userId: string) {
  chats(world).users.set(userId, { online: isConnected(world, userId), last_active: now(world) });
  const seenIn = new Map<string, Channel>();
  for (const channel of chats(world).channels.values()) {
    const partner = channel.members.has(userId) && partnerOf(channel, userId)?.user_id;
    if (partner && belongs(channel, partner) && !areParted(world, profileIdOf(userId), profileIdOf(partner)))
      seenIn.set(partner, channel);
  }
  tell(world, seenIn.keys(), (viewer) => {
    const { cid, members } = seenIn.get(viewer)!;
    return { type: 'user.presence.changed', cid, user: viewMember(world, members.get(userId)!, viewer).user };
  });
}

export const setTyping = (world: World, channel: Channel, user: ChatUser, isTyping: boolean) =>
  mention(world, everybody(channel), {
    type: isTyping ? 'typing.start' : 'typing.stop',
    cid: channel.cid,
    user,
  });
