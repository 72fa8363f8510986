import type { FastifyInstance } from 'fastify';

import { returnAddressOf, type Query } from '../../core/pages';
import { Refusal } from '../../core/rest';
import { bearerOf, readToken, signToken } from '../../core/tokens';
import type { World } from '../../core/world';
import { consentPage, permissionOf } from './consentPage';

const PATH = '/services/music/apple-music';
const TOKEN_SECONDS = 3600;

type Use = 'apple-music-developer' | 'apple-music-user' | 'apple-music-listener';

interface Token {
  use: Use;
  exp: number;
  validUntil?: number;
}

const secondsOf = (world: World) => world.clock.now().getTime() / 1000;

const makeToken = (world: World, use: Use, validUntil?: number) =>
  signToken({ use, exp: secondsOf(world) + TOKEN_SECONDS, validUntil } satisfies Token);

function readOwn(world: World, text: string | undefined, use: Use) {
  const token = readToken<Token>(text ?? '');
  return token?.use === use && token.exp > secondsOf(world) ? token : null;
}

/** Says to Apple Music that it is Oblune who asks. */
export const developerToken = (world: World) => makeToken(world, 'apple-music-developer');

/** What a person's token allows; null for anything but a valid token. */
export const readUserToken = (world: World, text: string) => readOwn(world, text, 'apple-music-user');

export function appleMusicRoutes(server: FastifyInstance, world: () => World) {
  server.get<{ Querystring: Query }>(PATH, ({ query }, reply) => {
    const returnAddress = returnAddressOf(query);
    const { answer, state = '' } = query;
    if (!readOwn(world(), query.developer_token, 'apple-music-developer')) {
      throw new Refusal(403, 'INVALID_DEVELOPER_TOKEN');
    }
    if (!answer) {
      const page = consentPage({
        service: 'Apple Music',
        asksFor: 'your library and what you listen to',
        query,
        errors: { no_subscription: 'Allow without a subscription' },
      });
      return reply.type('text/html; charset=utf-8').send(page);
    }

    const validUntil = permissionOf(answer, world().clock.now());
    if (validUntil === null) {
      return reply.redirect(`${returnAddress}#${new URLSearchParams({ state, error: answer }).toString()}`);
    }
    const userToken = makeToken(world(), 'apple-music-user', validUntil);
    // The service recognises its listener, and doesn't ask a second time.
    const listener = signToken({ use: 'apple-music-listener' });
    return reply
      .header('Set-Cookie', `apple-music=${listener}; Path=${PATH}; HttpOnly; SameSite=Lax`)
      .redirect(`${returnAddress}#${new URLSearchParams({ state, user_token: userToken }).toString()}`);
  });

  /** A new token for a listener who has agreed before; none for anybody else. */
  server.post(`${PATH}/token`, async ({ headers }) => {
    if (!readOwn(world(), bearerOf(headers.authorization), 'apple-music-developer')) {
      throw new Refusal(403, 'INVALID_DEVELOPER_TOKEN');
    }
    const listener = /(?:^|; )apple-music=([^;]+)/.exec(headers.cookie ?? '')?.[1];
    const isKnown = readToken<Partial<Token>>(listener ?? '')?.use === 'apple-music-listener';
    return { userToken: isKnown ? makeToken(world(), 'apple-music-user') : null };
  });
}
