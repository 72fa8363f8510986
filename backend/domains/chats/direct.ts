import { actingProfile } from '../../core/acting';
import type { Context } from '../../core/domain';
import { businessError, badRequest, forbidden, notFound } from '../../core/errors';
import { madeBy } from '../../core/repeats';
import type { Resolvers } from '../../core/schemaTypes';
import type { World } from '../../core/world';
import { friendshipStatus } from '../friends/state';
import { areOfOneAgeGroup, checkAgeGroup } from '../people/ages';
import { setBlock } from '../people/blocks';
import { areParted, people, type Person } from '../people/state';
import { requirePerson } from '../people/view';
import { answersOf } from '../profile-editing/prompts';
import { answer } from './answers';
import { addMember, addMessage, answerInvite } from './changes';
import { privateChannelId } from './seeds';
import {
  addChannel,
  belongs,
  channelById,
  chats,
  nextNumber,
  partnerOf,
  refusalOf,
  unreadChannels,
  type Channel,
} from './state';
import { promptLiked, statusReplied } from './systemMessages';
import { chatUserId, profileIdOf } from './token';

const MOST_OPEN_REQUESTS = 20;

const refused = (code: string, message: string) => businessError('ChatRoomError', code, message);

function checkWriter({ isVerified }: Person) {
  if (!isVerified) throw refused('UNVERIFIED_PROFILE', 'Only verified profiles write to others');
}

/** Two profiles may talk when neither has blocked the other and both belong to one age group. */
function checkPair(context: Context, own: Person, other: Person) {
  if (own.id === other.id) throw badRequest('Nobody writes to themselves');
  if (areParted(context.world, own.id, other.id)) throw forbidden('One of the two has blocked the other');
  checkAgeGroup(context.world, own.id, other.id);
}

/** Whether somebody may begin so many conversations. */
function checkRequests({ world }: Context, own: Person, more: number) {
  const open = [...chats(world).channels.values()].filter(
    (channel) =>
      channel.data.from_profile_id === own.id &&
      !channel.data.trigger &&
      ['pending', 'rejected'].includes(partnerOf(channel, chatUserId(own.id))?.status ?? ''),
  );
  if (open.length + more > MOST_OPEN_REQUESTS)
    throw refused('DIRECT_MESSAGE_REQUEST_LIMIT_REACHED', 'Too many requests are open');
}

/** The conversation of two profiles; a new one is a request until the other accepts, unless they are friends. */
function openConversation(context: Context, own: Person, other: Person, trigger?: string): Channel {
  const { world } = context;
  const id = privateChannelId(own.id, other.id);
  const userId = chatUserId(own.id);
  const known = channelById(world, id);
  if (known) {
    if (refusalOf(world, known, userId)) throw forbidden('This person can’t be written to');
    const member = known.members.get(userId)!;
    if (member.status === 'left') addMember(world, known, userId);
    // Whoever writes to somebody has accepted them.
    else if (member.status !== 'member') answerInvite(world, known, member, true);
    return known;
  }
  if (!trigger) checkRequests(context, own, 1);

  const channel = addChannel(world, {
    id,
    number: nextNumber(world),
    data: { channel_type: 'private', from_profile_id: own.id, to_profile_id: other.id, trigger },
  });
  const isFriend = friendshipStatus(world, own.id, other.id) === 'MUTUAL';
  addMember(world, channel, userId);
  addMember(world, channel, chatUserId(other.id), { status: isFriend ? 'member' : 'pending' });
  return channel;
}

/** Friends don't ask each other for a conversation. */
export function acceptRequests(world: World, one: number, other: number) {
  const channel = channelById(world, privateChannelId(one, other));
  channel?.members.forEach((member) => {
    if (member.status === 'pending') answerInvite(world, channel, member, true);
  });
}

/** What the product itself says of a message, above it. */
type Notice = Record<string, unknown>;

function write(context: Context, own: Person, other: Person, text?: string, notice?: Notice) {
  const { world } = context;
  const channel = openConversation(context, own, other);
  const userId = chatUserId(own.id);
  if (notice) addMessage(world, channel, { userId, type: 'system', oblune_data: notice, isQuiet: !!text });
  if (text) answer(world, channel, madeBy(context, addMessage(world, channel, { userId, text })));
  return { channelId: channel.id };
}

interface Request {
  profileId: number;
  recipientProfileId: number;
  message?: string;
}

/** Writes to somebody in the conversation of the two. */
export function writeTo(context: Context, input: Request, describe?: (own: Person, other: Person) => Notice) {
  const own = requirePerson(context, actingProfile(context, input.profileId));
  const other = requirePerson(context, input.recipientProfileId);
  checkWriter(own);
  checkPair(context, own, other);
  const text = input.message?.trim();
  if (!describe && !text) throw badRequest('The message is empty');
  return write(context, own, other, text, describe?.(own, other));
}

/** Greets people on behalf of a newcomer, who has had no time to be verified: all of them or nobody. */
export function greet(context: Context, profileIds: readonly number[], text?: string) {
  const own = requirePerson(context, actingProfile(context));
  const others = [...new Set(profileIds)].map((profileId) => requirePerson(context, profileId));
  others.forEach((other) => checkPair(context, own, other));
  const strangers = others.filter(({ id }) => !channelById(context.world, privateChannelId(own.id, id)));
  checkRequests(context, own, strangers.length);
  others.forEach((other) => write(context, own, other, text));
}

interface Blast {
  message: string;
  /** They get it even if they have talked with the sender before. */
  chosen: readonly number[];
  others: readonly Person[];
  most: number;
}

/** Returns whom it has reached. */
export function sendBlast(context: Context, { message: text, chosen, others, most }: Blast) {
  const { world } = context;
  const own = requirePerson(context, actingProfile(context));
  const userId = chatUserId(own.id);
  const isOpen = ({ id }: Person) => {
    if (id === own.id || areParted(world, own.id, id) || !areOfOneAgeGroup(world, own.id, id)) return false;
    const known = channelById(world, privateChannelId(own.id, id));
    if (!known) return true;
    const hears = known.data.trigger === 'blast' && belongs(known, chatUserId(id));
    return (chosen.includes(id) || hears) && !refusalOf(world, known, userId);
  };
  const candidates = new Set([...chosen.flatMap((id) => people(world).byId.get(id) ?? []), ...others]);
  const reached = [...candidates].filter(isOpen).slice(0, most);
  for (const other of reached)
    addMessage(world, openConversation(context, own, other, 'blast'), { userId, text, isPaid: true });
  return reached;
}

/** The conversation that the acting profile has been invited to. */
function invitation(context: Context, chatRoomId: string, own: number) {
  const channel = channelById(context.world, chatRoomId);
  const member = channel?.members.get(chatUserId(own));
  if (!channel || !member || member.status === 'left') throw notFound('There is no such request');
  return { channel, member };
}

export const directResolvers = {
  Query: {
    getDirectMessageChannelId: (_, { profileId, recipientProfileId }, context) => {
      const own = requirePerson(context, actingProfile(context, profileId));
      const other = requirePerson(context, recipientProfileId);
      checkWriter(own);
      checkPair(context, own, other);
      return { channelId: privateChannelId(own.id, other.id) };
    },
    getUnreadChatCounts: (_, _args, context) => {
      const userId = chatUserId(actingProfile(context));
      const channels = [...chats(context.world).channels.values()];
      const unread = unreadChannels(context.world, userId).filter(({ is_request }) => !is_request);
      const countOf = (kind: string) => unread.filter(({ channel_id }) => channel_id.includes(kind)).length;
      return {
        pendingMessageRequestsCount: channels.filter(
          ({ members }) => members.get(userId)?.status === 'pending',
        ).length,
        unreadArtistChannelsCount: countOf('artist-channel'),
        unreadPrivateChannelsCount: countOf('private-channel'),
      };
    },
  },
  Mutation: {
    sendDirectMessageRequest: (_, { input }, context) => writeTo(context, input),
    sendDirectMessageRequestWithStatus: (_, { input }, context) =>
      writeTo(context, input, (own, other) =>
        statusReplied(own, other, other.personalStatus?.displayText ?? 'Status'),
      ),
    sendDirectMessageRequestWithPrompt: (_, { input }, context) =>
      writeTo(context, input, (own, other) => {
        const prompt = answersOf(context.world, other.id).find(({ id }) => id === input.profilePromptId);
        if (!prompt) throw notFound(`There is no prompt ${input.profilePromptId}`);
        return promptLiked(own, prompt, prompt.track);
      }),
    // Whoever accepts also tells the chat service, which then lets them in.
    respondDirectMessageRequest: (_, { input }, context) => {
      const own = actingProfile(context, input.profileId);
      const { channel, member } = invitation(context, input.chatRoomId, own);
      const asker = partnerOf(channel, member.user_id);
      if (input.decision === 'Block' && asker) setBlock(context.world, own, profileIdOf(asker.user_id), true);
      else if (member.status === 'pending' && input.decision === 'Decline')
        answerInvite(context.world, channel, member, false);
      return { success: true };
    },
    joinAllChatChannelInvitations: () => ({ success: true }),
  },
} satisfies Resolvers;
