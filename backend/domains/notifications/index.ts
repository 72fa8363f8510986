import { actingProfile } from '../../core/acting';
import type { Context, Domain } from '../../core/domain';
import { areParted } from '../people/state';
import { requirePersonByHandle } from '../people/view';
import type { News } from './kinds';
import { addMessage, ageOf, connectDevice, inboxOf, pushMessage, sendPush, visit, type Push } from './state';

const DEFAULT_TAKE = 20;

/** Nobody is notified about people they have blocked. */
const messagesOf = ({ messages }: ReturnType<typeof inboxOf>, context: Context) => {
  const own = actingProfile(context);
  return messages.filter(
    ({ navigationData }) => !areParted(context.world, own, Number(navigationData.profileId)),
  );
};

export const notificationsDomain: Domain = {
  name: 'notifications',
  resolvers: {
    Query: {
      getProfileMessages: (_, { profileId, cursor, period, take }, context) => {
        const { world } = context;
        const inbox = inboxOf(world, actingProfile(context, profileId));
        if (!cursor) visit(world, inbox);
        return messagesOf(inbox, context)
          .filter((message) => ageOf(world, message, inbox.seenUntil) === period)
          .filter(({ id }) => !cursor || id < cursor)
          .slice(0, take ?? DEFAULT_TAKE);
      },
      profileMessages: (_, { profileId }, context) =>
        inboxOf(context.world, actingProfile(context, profileId)) as object,
    },
    ProfileMessages: {
      count: (inbox: ReturnType<typeof inboxOf>, { period }, context) =>
        messagesOf(inbox, context).filter(
          (message) => ageOf(context.world, message, inbox.visitedAt) === period,
        ).length,
    },
  },
  routes(server, world) {
    /** The push service: a device holds this connection open and receives each message. */
    server.get<{ Querystring: { token?: string } }>('/services/push', (request, reply) => {
      const { token = '' } = request.query;
      reply.hijack();
      reply.raw.writeHead(200, {
        'Content-Type': 'text/event-stream',
        'Cache-Control': 'no-cache',
        'Access-Control-Allow-Origin': request.headers.origin ?? '*',
      });
      reply.raw.write(': open\n\n');
      const disconnect = connectDevice(world(), token, (message) =>
        reply.raw.write(`data: ${JSON.stringify(message)}\n\n`),
      );
      reply.raw.once('close', disconnect);
    });

    /** Sends a push as it is. */
    server.post<{ Body: Push & { to: string } }>('/control/push', ({ body: { to, ...message } }) => {
      sendPush(world(), requirePersonByHandle(world(), to).id, message);
      return { success: true };
    });
    /** Lets somebody do something about which a person is notified. */
    server.post<{ Body: News & { by: string; to: string } }>('/control/notify', ({ body }) => {
      const { by, to, ...news } = body;
      const { id } = requirePersonByHandle(world(), to);
      pushMessage(world(), id, addMessage(world(), id, requirePersonByHandle(world(), by), news));
      return { success: true };
    });
  },
};
