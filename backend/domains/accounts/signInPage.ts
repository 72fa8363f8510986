import type { FastifyInstance } from 'fastify';

import type { Account } from '../../core/domain';
import { escapeHtml, hiddenFields, returnAddressOf, servicePage, type Query } from '../../core/pages';
import { Refusal } from '../../core/rest';
import { readToken, signToken } from '../../core/tokens';
import type { World } from '../../core/world';
import { accounts } from './state';

const PROVIDERS: Record<string, string> = { google: 'Google', apple: 'Apple' };
const VALID_SECONDS = 600;

interface IdToken {
  iss: string;
  email: string;
  name: string;
  exp: number;
}

/** Who is signing in, according to the provider; null for anything but a valid token of that provider. */
export function readIdToken(provider: string, token: unknown, now: Date): IdToken | null {
  const claims = typeof token === 'string' ? readToken<IdToken>(token) : null;
  return claims?.iss === provider && claims.exp > now.getTime() / 1000 ? claims : null;
}

function accountPage(provider: string, query: Query, people: Account[]) {
  const request = hiddenFields(query);
  const choices = people.map(
    ({ email, displayName }) =>
      `<button class="person" name="email" value="${escapeHtml(email)}">${escapeHtml(displayName)}<small>${escapeHtml(email)}</small></button>`,
  );
  return servicePage(
    `Sign in with ${provider}`,
    `<form>
  <h1>Choose an account</h1>
  <p>to go on to Oblune. This page plays ${provider} for the local backend.</p>
  ${request}${choices.join('')}
</form>
<form>
  ${request}
  <input type="email" name="email" required placeholder="Another e-mail address" aria-label="Another e-mail address">
  <button class="main">Continue</button>
  <button class="quiet" name="cancel" value="1" formnovalidate>Cancel</button>
</form>`,
  );
}

export function signInPage(server: FastifyInstance, world: () => World) {
  server.get<{ Params: { provider: string }; Querystring: Query }>(
    '/services/sign-in/:provider',
    ({ params: { provider }, query }, reply) => {
      const name = PROVIDERS[provider];
      if (!name) throw new Refusal(400, 'INVALID_REQUEST');
      const returnAddress = returnAddressOf(query);
      const { state, nonce, client_id: client, response_mode: mode, email, cancel } = query;

      const known = [...accounts(world()).byId.values()];
      if (!email && !cancel) {
        const people = known.filter(({ usedSocialLogin }) => usedSocialLogin);
        return reply.type('text/html; charset=utf-8').send(accountPage(name, query, people));
      }

      const now = Math.floor(world().clock.now().getTime() / 1000);
      const displayName = known.find((account) => account.email === email)?.displayName;
      const answer = new URLSearchParams(
        cancel
          ? { error: 'access_denied' }
          : {
              id_token: signToken({
                iss: provider,
                aud: client,
                sub: `${provider}-${email}`,
                email,
                name: displayName ?? String(email).split('@')[0],
                nonce,
                iat: now,
                exp: now + VALID_SECONDS,
              }),
            },
      );
      if (state) answer.set('state', state);
      const separator = mode === 'query' ? (returnAddress.includes('?') ? '&' : '?') : '#';
      return reply.redirect(`${returnAddress}${separator}${answer.toString()}`);
    },
  );

  /** The window that was sent back is closed by the app as soon as it sees the address. */
  server.get('/return/*', (_request, reply) => reply.type('text/html').send('You can close this window.'));
}
