/*
 * Runs one Fastify server on the loopback address that answers GraphQL, REST, file and web app
 * requests out of a single world object. That object sits in one variable which a reset swaps for
 * a new one, so handlers look it up anew at each request. The routes under /control/ steer it from
 * outside. Startup registers the routes, listens, and then builds the world again with the real
 * address.
 */
import fastify from 'fastify';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';

import { isPlannedAnswer, planAnswer, type PlannedAnswer } from './core/control';
import { registerFiles } from './core/files';
import { answerGraphql, createSchema } from './core/graphql';
import { requestKeys } from './core/repeats';
import { Refusal, registerRest } from './core/rest';
import { registerWebApp } from './core/webApp';
import { createWorld, type World } from './core/world';
import { DOMAINS } from './domains';
import { findCaller } from './domains/accounts/session';
import { actorOf } from './domains/accounts/state';
import { findUpload } from './domains/media/uploads';
import { requirePersonByHandle } from './domains/people/view';

export interface Backend {
  /** The address, without a trailing slash. */
  origin: string;
  world(): World;
  /** Puts everything back to how it is at a fresh start. */
  reset(): void;
  close(): Promise<void>;
}

const HOST = '127.0.0.1';
/** Enough for a selfie inside a GraphQL variable; uploads have a limit of their own. */
const LARGEST_BODY = 12 * 1024 * 1024;

const schema = createSchema(DOMAINS);

interface Options {
  port: number;
  /** The folder with the built web app. */
  webRoot?: string;
  print?: World['print'];
}

/**
 * An absolute OBLUNE_WEB replaces the whole path, and an empty one counts as unset because of ||.
 */
const WEB_ROOT = resolve(__dirname, '..', process.env.OBLUNE_WEB || 'dist/web');

export async function startBackend({ port, webRoot = WEB_ROOT, print }: Options): Promise<Backend> {
  const server = fastify({ bodyLimit: LARGEST_BODY, forceCloseConnections: true });
  // The port is not known before listening, so this world has no address yet and gives way to
  // another one below.
  let world = createWorld('', print);
  const current = () => world;

  server.addHook('onRequest', async (request, reply) => {
    const { origin } = request.headers;
    // The development server of the web app answers on another port of this machine.
    if (origin && /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin)) {
      reply
        .header('Access-Control-Allow-Origin', origin)
        .header('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*')
        .header('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
    } else if (origin && request.routeOptions.url?.startsWith('/control/')) {
      // A foreign page is turned away here just for the control routes; a request without an
      // Origin header passes both branches.
      throw new Refusal(403, 'FOREIGN_ORIGIN');
    }
    if (request.method === 'OPTIONS') return reply.code(204).send();
  });
  server.options('/*', (_request, reply) => reply.code(204).send());
  registerRest(server, current);

  // A missing x-utc-offset header arrives as NaN, not 0. While request keys are ignored, requestId
  // stays undefined even if the client sent one.
  server.post('/api/graphql', async (request) =>
    answerGraphql(schema, request.body as object, {
      world,
      ...findCaller(world, request.headers.authorization),
      requestId: requestKeys(world).areIgnored ? undefined : request.headers['idempotency-key']?.toString(),
      utcOffset: Number(request.headers['x-utc-offset']),
    }),
  );

  const reset = () => {
    // The address is carried over because the server keeps listening on the same port.
    world = createWorld(world.origin, print);
  };
  server.post('/control/reset', () => {
    reset();
    return { success: true };
  });
  server.post<{ Body: Partial<PlannedAnswer> }>('/control/next', ({ body }) => {
    if (!isPlannedAnswer(body)) throw new Refusal(400, 'INVALID_PLAN', 'Name an operation and an answer');
    planAnswer(world, body);
    return { success: true };
  });
  server.post<{ Body: { areIgnored?: boolean } }>('/control/request-keys', ({ body }) => {
    // Anything but a literal true, a missing body included, makes the keys count again.
    requestKeys(world).areIgnored = body?.areIgnored === true;
    return { success: true };
  });
  /** Lets anybody run an operation: `{ handle: 'ines', query, variables }`. */
  server.post<{ Body: { handle?: string; query?: string; variables?: Record<string, unknown> } }>(
    '/control/as',
    async ({ body }) => {
      // The handle alone picks the account here; no session is looked up.
      const account = actorOf(world, requirePersonByHandle(world, body?.handle ?? ''));
      return answerGraphql(schema, body, { world, account });
    },
  );
  server.post<{ Body: { milliseconds?: number } }>('/control/clock', ({ body }) => {
    // Number.isFinite does not convert, so the text '5' is refused like a missing value, while a
    // negative number passes.
    if (!Number.isFinite(body?.milliseconds)) throw new Refusal(400, 'INVALID_DISTANCE');
    world.clock.advance(body.milliseconds!);
    return { now: world.clock.now() };
  });

  registerFiles(server, current, (path) => findUpload(world, path));
  DOMAINS.forEach((domain) => domain.routes?.(server, current));
  registerWebApp(server, webRoot);

  // Fastify takes no more routes once it listens, so registrations belong above this.
  await server.listen({ host: HOST, port });
  // Port 0 lets the system pick a free port, so the actual one is read from the socket.
  const origin = `http://${HOST}:${(server.server.address() as AddressInfo).port}`;
  world = createWorld(origin, print);
  return { origin, world: current, reset, close: () => server.close() };
}
