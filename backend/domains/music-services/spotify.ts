import type { FastifyInstance } from 'fastify';
import { createHash, randomBytes } from 'node:crypto';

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
  challenge: string;
  returnAddress: string;
  exp: number;
  validUntil?: number;
}

const usedCodes = worldState(() => new Set<string>());

const hashOf = (verifier: string) => createHash('sha256').update(verifier).digest('base64url');

function takeCode(world: World, text: string, verifier: string, returnAddress: string) {
  const code = readToken<Code>(text);
  const isValid =
    code?.use === 'spotify-code' &&
    code.exp > world.clock.now().getTime() / 1000 &&
    code.challenge === hashOf(verifier) &&
    code.returnAddress === returnAddress &&
    !usedCodes(world).has(code.id);
  if (!isValid) throw new Refusal(400, 'invalid_grant');
  usedCodes(world).add(code.id);
  return code;
}

export function spotifyRoutes(server: FastifyInstance, world: () => World) {
  server.get<{ Querystring: Query }>('/services/music/spotify', ({ query }, reply) => {
    const returnAddress = returnAddressOf(query);
    const { answer, state = '', code_challenge: challenge, code_challenge_method: method } = query;
    if (!challenge || method !== 'S256') throw new Refusal(400, 'INVALID_REQUEST');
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
              challenge,
              returnAddress,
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
    const { code = '', code_verifier: verifier = '', redirect_uri: returnAddress = '' } = textsOf(body);
    const { validUntil } = takeCode(world(), code, verifier, returnAddress);
    if (!connect(world(), accountId, 'Spotify', validUntil)) throw new Refusal(403, 'NOT_OFFERED');
    return { success: true };
  });
}
