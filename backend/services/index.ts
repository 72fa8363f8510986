/*
 * Registers the routes of the played services, which all work on the services state of the current
 * world. Clients follow the remote configuration by a long poll: a request that names the current
 * version waits until a flag change, the timer or a closed connection wakes it. What analytics,
 * monitoring and statistics requests send is kept in lists that a control route reads back.
 */
import { randomBytes } from 'node:crypto';

import type { Domain } from '../core/domain';
import { asTexts, Refusal } from '../core/rest';
import { accountOfRequest } from '../domains/accounts/session';
import { analyticsRoutes } from './analytics';
import { services } from './state';
import type { InviteLink, ServiceRecords } from './types';

/** A waiting client is told at least this often that nothing has changed. */
const LONGEST_WAIT_MS = 25_000;

const REPORTS = [
  '/statistics/item/stream',
  '/statistics/item/billable-stream',
  '/statistics/item-shared',
  '/statistics/grid-shared',
  '/profile-external-picture/record-display',
];

/** The outside services, over plain HTTP: they answer as the real ones would and keep what they are sent. */
export const servicesDomain: Domain = {
  name: 'services',
  routes(server, world) {
    server.get('/services/remote-config', () => services(world()).remoteConfig);
    server.get<{ Querystring: { version?: string } }>(
      '/services/remote-config/updates',
      async (request, reply) => {
        const state = services(world());
        // A missing version becomes NaN, which equals nothing, so such a client gets its answer at
        // once.
        if (Number(request.query.version) === state.remoteConfig.version) {
          await new Promise<void>((resolve) => {
            // A flag change, the timer and a closed connection can each call this. A second call
            // does no harm, since a promise resolves once.
            const wake = () => {
              clearTimeout(timer);
              state.waiting.delete(wake);
              resolve();
            };
            const timer = setTimeout(wake, LONGEST_WAIT_MS);
            state.waiting.add(wake);
            // Without this, a client that has gone would stay in the waiting set until the timer
            // ends.
            reply.raw.once('close', wake);
          });
        }
        // Tells the reasons for waking apart. A client with version 1 gets 204 after the timer,
        // but the whole configuration if a flag change has made it version 2.
        if (Number(request.query.version) === state.remoteConfig.version) return reply.code(204).send();
        return state.remoteConfig;
      },
    );
    server.post<{ Body: Record<string, unknown> }>('/control/flags', ({ body }) => {
      const state = services(world());
      // Flags that the body leaves out keep their value. The version grows even if no value
      // differs, so waiting clients are answered in any case.
      state.remoteConfig = {
        version: state.remoteConfig.version + 1,
        values: { ...state.remoteConfig.values, ...asTexts(body) },
      };
      state.waiting.forEach((wake) => wake());
      return { success: true };
    });

    analyticsRoutes(server, world);

    server.post('/services/monitoring', ({ body }) => {
      // Accepts a single record or a list of them, as flat turns both into one list.
      services(world()).records.monitoring.push(...([body].flat() as never[]));
      return { success: true };
    });
    for (const path of REPORTS) {
      server.post(`/api${path}`, async (request) => {
        const { id: accountId } = accountOfRequest(world(), request);
        services(world()).records.statistics.push({ path, accountId, body: request.body });
        return { success: true };
      });
    }
    server.get<{ Querystring: { service?: string } }>('/control/records', async ({ query }) => {
      const records = services(world()).records[query.service as keyof ServiceRecords];
      if (!records) throw new Refusal(404, 'UNKNOWN_SERVICE');
      return records;
    });

    server.post<{ Body: { deviceId: string } }>('/services/attribution/device', ({ body }) => ({
      id: `attribution-${body.deviceId}`,
    }));
    server.post<{ Body: InviteLink }>('/services/attribution/links', async ({ body }) => {
      if (!body?.brandDomain) throw new Refusal(400, 'UNKNOWN_DOMAIN');
      // Four bytes give eight hex digits, which serve as the key in the map and as the path of the
      // link.
      const id = randomBytes(4).toString('hex');
      services(world()).links.set(id, body);
      return { link: `https://${body.brandDomain}/${id}` };
    });
    server.get<{ Querystring: { link?: string } }>('/services/attribution/resolve', async ({ query }) => {
      // Cuts off the query and the fragment, then takes the last part of the path: '/1a2b3c4d?c=1'
      // gives '1a2b3c4d'. The domain is not compared.
      const id = query.link?.split(/[?#]/)[0]?.split('/').pop() ?? '';
      const link = services(world()).links.get(id);
      if (!link) throw new Refusal(404, 'UNKNOWN_LINK');
      // The user's parameters are spread last, so an af_channel among them wins over the channel
      // of the link.
      return { af_channel: link.channel, ...link.userParams };
    });

    server.get('/services/store/store/apps/details', (_request, reply) => reply.code(404).send());
  },
};
