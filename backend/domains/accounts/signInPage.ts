import type { FastifyInstance } from 'fastify';

import { Refusal } from '../../core/rest';
import { readToken, signToken } from '../../core/session';
import type { World } from '../../core/world';
import { accounts } from './state';

const PROVIDERS: Record<string, string> = { google: 'Google', apple: 'Apple' };
const VALID_SECONDS = 600;
/** Back into the app, on the phone or in a browser on this machine. */
const RETURN_ADDRESS = /^(oblune:\/\/|http:\/\/(localhost|127\.0\.0\.1)(:\d+)?\/)/;

interface IdToken {
  iss: string;
  email: string;
  name: string;
  exp: number;
}

/** Who the provider says signs in; null for a text that is no present token of that provider. */
export function readIdToken(provider: string, token: unknown, now: Date): IdToken | null {
  const claims = typeof token === 'string' ? readToken<IdToken>(token) : null;
  return claims?.iss === provider && claims.exp > now.getTime() / 1000 ? claims : null;
}

interface Query {
  redirect_uri?: string;
  state?: string;
  nonce?: string;
  client_id?: string;
  response_mode?: string;
  /** Who was chosen. */
  email?: string;
  cancel?: string;
}

const escape = (text: string) => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

function page(provider: string, query: Query, people: { email: string; displayName: string }[]) {
  const request = Object.entries(query)
    .map(([name, value]) => `<input type="hidden" name="${escape(name)}" value="${escape(String(value))}">`)
    .join('');
  const choices = people.map(
    ({ email, displayName }) =>
      `<button name="email" value="${escape(email)}">${escape(displayName)}<small>${escape(email)}</small></button>`,
  );
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Sign in with ${provider}</title>
<style>
  body { margin: 0; padding: 48px 24px; background: #1a1a1d; color: #f3f3f3; font: 16px/1.4 system-ui, sans-serif }
  form { display: grid; gap: 12px; max-width: 360px; margin: 0 auto 24px }
  h1 { margin: 0; font-size: 24px }
  p { margin: 0 0 12px; color: #a6a6ab }
  button, input { padding: 14px 16px; border: 0; border-radius: 16px; background: #2f2f32; color: inherit; font: inherit; text-align: left }
  button:hover { background: #3a3a3e }
  small { display: block; color: #a6a6ab }
  .main { background: #4257ff; text-align: center; font-weight: 700 }
  .quiet { background: none; text-align: center }
  :focus-visible { outline: 2px solid #8fa0ff; outline-offset: 2px }
</style>
<form>
  <h1>Choose an account</h1>
  <p>to go on to Oblune. This page plays ${provider} for the local backend.</p>
  ${request}${choices.join('')}
</form>
<form>
  ${request}
  <input type="email" name="email" required placeholder="Another e-mail address" aria-label="Another e-mail address">
  <button class="main">Continue</button>
  <button class="quiet" name="cancel" value="1" formnovalidate>Cancel</button>
</form>
</html>`;
}

/** Where a provider asks who signs in, and sends the answer back to the app. */
export function signInPage(server: FastifyInstance, world: () => World) {
  server.get<{ Params: { provider: string }; Querystring: Query }>(
    '/services/sign-in/:provider',
    ({ params: { provider }, query }, reply) => {
      const name = PROVIDERS[provider];
      const {
        redirect_uri: returnAddress = '',
        state,
        nonce,
        client_id: client,
        response_mode: mode,
      } = query;
      if (!name || !RETURN_ADDRESS.test(returnAddress)) throw new Refusal(400, 'INVALID_REQUEST');

      const known = [...accounts(world()).byId.values()];
      const { email, cancel } = query;
      if (!email && !cancel) {
        const people = known.filter(({ usedSocialLogin }) => usedSocialLogin);
        return reply.type('text/html; charset=utf-8').send(page(name, query, people));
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
