import type { FastifyInstance } from 'fastify';
import { randomBytes } from 'node:crypto';

import { development } from '../../../settings/development';
import { returnAddressOf, type Query } from '../../core/pages';
import { Refusal, textsOf } from '../../core/rest';
import { readToken, signToken } from '../../core/tokens';
import { worldState, type World } from '../../core/world';
import { accounts } from '../accounts/state';
import { consentPage, permissionOf } from './consentPage';
import { connect } from './state';

const CODE_SECONDS = 60;

/** What the person has allowed, until the app's backend fetches it. */
interface Code {
  use: 'spotify-code';
  id: string;
  exp: number;
  validUntil?: number;
}

const usedCodes = worldState(() => new Set<string>());

function takeCode(world: World, text: string) {
  const code = readToken<Code>(text);
  const isValid =
    code?.use === 'spotify-code' &&
    code.exp > world.clock.now().getTime() / 1000 &&
    !usedCodes(world).has(code.id);
  if (!isValid) throw new Refusal(400, 'invalid_grant');
  usedCodes(world).add(code.id);
  return code;
}

export function spotifyRoutes(server: FastifyInstance, world: () => World) {
  server.addContentTypeParser(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    (_request, body, done) => done(null, Object.fromEntries(new URLSearchParams(String(body)))),
  );

  server.get<{ Querystring: Query }>('/services/music/spotify', ({ query }, reply) => {
    const returnAddress = returnAddressOf(query);
    const { answer, state = '', client_id: clientId, response_type: responseType } = query;
    if (clientId !== development.constants.SPOTIFY_CLIENT_ID) throw new Refusal(400, 'INVALID_CLIENT');
    if (responseType !== 'code') throw new Refusal(400, 'unsupported_response_type');
    if (!answer) {
      const page = consentPage({
        service: 'Spotify',
        asksFor: 'what you play now and what you have played lately',
        query,
        errors: { server_error: 'Let Spotify fail' },
      });
      return reply.type('text/html; charset=utf-8').send(page);
    }

    const now = world().clock.now();
    const validUntil = permissionOf(answer, now);
    const result: Record<string, string> =
      validUntil === null
        ? { error: answer }
        : {
            code: signToken({
              use: 'spotify-code',
              id: randomBytes(9).toString('base64url'),
              exp: now.getTime() / 1000 + CODE_SECONDS,
              validUntil,
            } satisfies Code),
          };
    return reply.redirect(`${returnAddress}?${new URLSearchParams({ state, ...result }).toString()}`);
  });

  /** Turns the code into a connection of the account that the swap token names. The tokens stay here. */
  server.post<{ Params: { '*': string } }>('/api/spotify/swap/*', async ({ params, body }) => {
    const accountId = readToken<{ swap?: number }>(params['*'])?.swap;
    if (accountId === undefined || !accounts(world()).byId.has(accountId))
      throw new Refusal(401, 'Unauthorized');
    const { validUntil } = takeCode(world(), textsOf(body).code ?? '');
    if (!connect(world(), accountId, 'Spotify', validUntil)) throw new Refusal(403, 'NOT_OFFERED');
    return { success: true };
  });
}
