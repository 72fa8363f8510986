import type { FastifyInstance, FastifyRequest } from 'fastify';

import type { MessageDraft } from '../../../src/platform/chat/types';
import type { Domain } from '../../core/domain';
import { followPlan, Refusal } from '../../core/rest';
import { bearerOf } from '../../core/tokens';
import type { World } from '../../core/world';
import { keepUpload } from '../media/uploads';
import { people } from '../people/state';
import {
  addMessage,
  answerInvite,
  banMember,
  deleteMessage,
  isBanLength,
  markRead,
  setReaction,
  updateMember,
} from './changes';
import { answer } from './answers';
import { channelFields, checkQuery, isRecord, matches, sorted } from './filters';
import { directResolvers } from './direct';
import { roomResolvers } from './rooms';
import { shareResolvers } from './shares';
import { openSockets } from './socket';
import {
  belongs,
  capabilitiesOf,
  chats,
  mayKnowMembers,
  messagesFor,
  refusalOf,
  unreadChannels,
  userOf,
  type Channel,
} from './state';
import { chatUserId, profileIdOf, readChatToken } from './token';
import { limited, viewChannel, viewMember, viewMessage } from './views';

interface Call {
  params: Partial<Record<'cid' | 'message' | 'type' | 'user', string>>;
  query: Partial<Record<'limit' | 'offset', string>>;
  headers: FastifyRequest['headers'];
  body: any;
}

/** Who asks, and what the path names. Whoever doesn't belong to a channel only gets its data. */
class Visit {
  readonly userId: string;

  constructor(
    readonly world: World,
    private readonly call: Call,
  ) {
    const userId = readChatToken(world, bearerOf(call.headers.authorization));
    if (!userId) throw new Refusal(401, 'TOKEN_REFUSED');
    this.userId = userId;
  }

  get channel(): Channel {
    const channel = chats(this.world).channels.get(this.call.params.cid ?? '');
    if (!channel || (!channel.room && !belongs(channel, this.userId)))
      throw new Refusal(404, 'UNKNOWN_CHANNEL');
    return channel;
  }

  get membership() {
    const member = this.channel.members.get(this.userId);
    if (!member) throw new Refusal(403, 'NO_MEMBER');
    return member;
  }

  get message() {
    const { message: id } = this.call.params;
    const message = this.membership && messagesFor(this.channel, this.userId).find((one) => one.id === id);
    if (!message) throw new Refusal(404, 'UNKNOWN_MESSAGE');
    return message;
  }

  need(capability: string) {
    const isAble = capabilitiesOf(this.world, this.channel, this.userId).includes(capability);
    if (!isAble) throw new Refusal(403, 'NOT_ALLOWED', `It takes the capability ${capability}`);
  }
}

/** Checked before it is stored: one odd message would keep its conversation from being read. */
function readDraft(world: World, draft: MessageDraft): MessageDraft {
  const {
    text = '',
    attachments = [],
    mentioned_user_ids: mentioned = [],
    quoted_message_id,
    oblune_data,
  } = draft;
  const isKnown = (id: unknown) => typeof id === 'string' && people(world).byId.has(profileIdOf(id));
  const isSound =
    typeof text === 'string' &&
    ['string', 'undefined'].includes(typeof quoted_message_id) &&
    (oblune_data === undefined || isRecord(oblune_data)) &&
    Array.isArray(attachments) &&
    attachments.every((one) => isRecord(one) && typeof one.type === 'string') &&
    Array.isArray(mentioned) &&
    mentioned.every(isKnown);
  if (!isSound) throw new Refusal(400, 'INVALID_MESSAGE');
  if (!text && attachments.length === 0) throw new Refusal(400, 'EMPTY_MESSAGE');
  return draft;
}

const DONE = { success: true };

const slice = <Item>(items: Item[], { limit, offset }: { limit?: unknown; offset?: unknown }) => {
  const first = Number.isInteger(offset) ? Math.max(0, offset as number) : 0;
  return items.slice(first, first + limited(limit, 30));
};

/** A page of what meets the filters, in order. */
const find = <Item>(
  items: Item[],
  fieldsOf: (item: Item) => object,
  { filters, sort, ...page }: Call['body'],
) =>
  slice(
    sorted(
      items.filter((item) => matches(fieldsOf(item), filters)),
      sort,
      fieldsOf,
    ),
    page,
  );

function registerRoutes(server: FastifyInstance, current: () => World) {
  const route = (
    method: 'GET' | 'POST' | 'PUT' | 'DELETE',
    path: string,
    reply: (visit: Visit, call: Call) => unknown,
  ) =>
    server.route({
      method,
      url: `/chat${path}`,
      handler: async (request) => {
        const { params, query, headers, body } = request;
        const call = { params, query, headers, body: body ?? {} } as Call;
        await followPlan(current(), `${method} /chat${path}`, request);
        return (await reply(new Visit(current(), call), call)) ?? DONE;
      },
    });
  const CHANNEL = '/channels/:cid';
  const MESSAGE = `${CHANNEL}/messages/:message`;

  route('POST', '/channels', ({ world, userId }, { body }) => {
    checkQuery(body);
    const own = [...chats(world).channels.values()].filter((channel) => belongs(channel, userId));
    const sort = body.sort?.length ? body.sort : [{ last_message_at: -1 }];
    const query = { messages: { limit: body.message_limit }, members: { limit: body.member_limit } };
    return find(own, (channel) => channelFields(world, channel, userId), { ...body, sort }).map((channel) =>
      viewChannel(world, channel, userId, query),
    );
  });
  route('POST', `${CHANNEL}/query`, ({ world, channel, userId }, { body }) =>
    viewChannel(world, channel, userId, body),
  );
  route('GET', '/unread', ({ world, userId }) => unreadChannels(world, userId));

  route('PUT', MESSAGE, (visit, { params, body }) => {
    const { world, channel, userId } = visit;
    const known = channel.messages.find(({ id }) => id === params.message);
    if (known && known.userId !== userId) throw new Refusal(409, 'TAKEN_ID');
    const refusal = !known && refusalOf(world, channel, userId);
    if (refusal) throw new Refusal(403, refusal);
    if (!known) visit.need('send-message');
    const draft = readDraft(world, body);
    const message = addMessage(world, channel, {
      ...draft,
      // Only the product itself posts notices.
      system_message: undefined,
      id: params.message!,
      userId,
      type: 'regular',
    });
    if (!known) answer(world, channel, message);
    return viewMessage(world, channel, message, userId);
  });
  route('GET', MESSAGE, ({ world, channel, message, userId }) =>
    viewMessage(world, channel, message, userId),
  );
  route('DELETE', MESSAGE, (visit) => {
    visit.need(visit.message.userId === visit.userId ? 'delete-own-message' : 'delete-any-message');
    deleteMessage(visit.world, visit.channel, visit.message);
  });
  route('GET', `${MESSAGE}/reactions`, ({ world, message }, { query }) => {
    const page = { limit: Number(query.limit), offset: Number(query.offset) };
    return slice(message.reactions, page).map(({ type, userId }) => ({
      type,
      user: userOf(world, userId),
    }));
  });
  for (const method of ['PUT', 'DELETE'] as const) {
    route(method, `${MESSAGE}/reactions/:type`, (visit, { params }) => {
      visit.need('send-reaction');
      const { world, channel, message, userId } = visit;
      setReaction(world, channel, message, { type: params.type!, userId, isOn: method === 'PUT' });
    });
  }

  route('POST', `${CHANNEL}/read`, ({ world, channel, membership }) => markRead(world, channel, membership));
  route('PUT', `${CHANNEL}/membership`, ({ world, channel, membership }, { body }) => {
    const { is_pinned, is_accepted } = body;
    if (typeof is_accepted === 'boolean' && membership.status === 'pending')
      answerInvite(world, channel, membership, is_accepted);
    if (typeof is_pinned === 'boolean')
      updateMember(world, channel, membership, {
        pinned_at: is_pinned ? world.clock.now().toISOString() : null,
      });
  });
  route('POST', `${CHANNEL}/members`, ({ world, channel, userId }, { body }) => {
    if (!mayKnowMembers(world, channel, userId)) throw new Refusal(403, 'NO_MEMBER');
    checkQuery(body);
    const members = [...channel.members.values()].map((member) => viewMember(world, member, userId));
    return find(members, ({ user, ...member }) => ({ ...member, ...user }), body);
  });
  route('PUT', `${CHANNEL}/bans/:user`, (visit, { params, body }) => {
    visit.need('ban-channel-members');
    const member = visit.channel.members.get(params.user!);
    if (!member) throw new Refusal(404, 'UNKNOWN_MEMBER');
    if (params.user === visit.userId) throw new Refusal(403, 'NOT_ALLOWED', 'Nobody changes their own ban');
    const { minutes = null } = body;
    if (minutes !== null && !isBanLength(minutes))
      throw new Refusal(400, 'INVALID_LENGTH', 'This is no length for a ban');
    banMember(visit.world, visit.channel, member, minutes);
  });
  route('POST', '/images', async ({ world }, { body, headers }) => ({
    file: await keepUpload(world, body, headers['content-type'], 'chat'),
  }));
}

export const chatsDomain: Domain = {
  name: 'chats',
  resolvers: {
    ...roomResolvers,
    Query: { ...roomResolvers.Query, ...directResolvers.Query },
    Mutation: { ...roomResolvers.Mutation, ...directResolvers.Mutation, ...shareResolvers },
  },
  routes(server, world) {
    registerRoutes(server, world);
    const dropSockets = openSockets(server, world, '/chat/socket');

    /** Lets somebody write, or the product itself with the type "system". */
    server.post<{ Body: MessageDraft & { cid: string; from: number; id?: string; type?: 'system' } }>(
      '/control/chat-message',
      async ({ body: { cid, from, ...draft } }) => {
        const channel = chats(world()).channels.get(cid);
        if (!channel) throw new Refusal(404, 'UNKNOWN_CHANNEL');
        return { id: addMessage(world(), channel, { ...draft, userId: chatUserId(from) }).id };
      },
    );
    /** Whether people write back by themselves, and how long a join takes to reach the chat service. */
    server.post<{ Body: { isAnswering?: boolean; joinDelayMs?: number } }>(
      '/control/chat-habits',
      async ({ body: { isAnswering, joinDelayMs } }) => {
        const state = chats(world());
        state.isAnswering = isAnswering ?? state.isAnswering;
        state.joinDelayMs = joinDelayMs ?? state.joinDelayMs;
        return DONE;
      },
    );
    /** Drops every connection, and lets nobody back in for a while. */
    server.post<{ Body: { milliseconds?: number } | null }>(
      '/control/chat-sockets/drop',
      async ({ body }) => {
        dropSockets(body?.milliseconds ?? 0);
        return DONE;
      },
    );
  },
};
