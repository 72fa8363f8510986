import type { FastifyInstance, FastifyRequest } from 'fastify';

import { CutConnection, takeAnswer } from './control';
import type { World } from './world';

/** Ends a REST call with a status and the code from which the app tells the reason. */
export class Refusal extends Error {
  constructor(
    readonly statusCode: number,
    readonly code: string,
    message = code,
  ) {
    super(message);
  }
}

/** The string fields of a body; whatever else was sent counts as missing. */
export const textsOf = (body: unknown): Record<string, string | undefined> =>
  Object.fromEntries(Object.entries(body ?? {}).filter(([, value]) => typeof value === 'string'));

/** Each value as a string, the only form in which outside services carry them. */
export const asTexts = (values: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(values).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );

/** Calls that are made, but whose answer gets lost. */
const lost = new WeakSet<FastifyRequest>();

/** Ends a call as it was planned for its operation, if it was. */
export async function followPlan(world: World, operation: string, request: FastifyRequest) {
  const planned = await takeAnswer(world, operation);
  if (!planned || planned.answer === 'delay') return;
  if (planned.answer === 'lose') return void lost.add(request);
  throw new Refusal(
    planned.status ?? 500,
    planned.errorCode ?? 'INTERNAL_SERVER_ERROR',
    planned.error.message,
  );
}

export function registerRest(server: FastifyInstance, world: () => World) {
  server.setErrorHandler((error: Error & { statusCode?: number }, request, reply) => {
    if (error instanceof CutConnection) {
      reply.hijack();
      // Without a first byte the browser would quietly ask again.
      return reply.raw.writeHead(200, { 'Content-Length': 2 }).write('{', () => request.raw.socket.destroy());
    }
    const { statusCode = 500, message } = error;
    const isFault = statusCode >= 500;
    if (error instanceof Refusal)
      return reply.code(statusCode).send({ statusCode, error: error.code, message });
    if (isFault) console.error(request.url, error);
    const code = isFault ? 'INTERNAL_SERVER_ERROR' : 'INVALID_REQUEST';
    return reply.code(statusCode).send({ statusCode, error: code, message });
  });

  server.addHook('preHandler', async (request) => {
    const path = /^\/api(\/[^?]*)/.exec(request.url)?.[1];
    if (!path || path === '/graphql') return;
    await followPlan(world(), path, request);
  });
  server.addHook('onSend', async (request) => {
    if (lost.delete(request)) throw new CutConnection();
  });
}
