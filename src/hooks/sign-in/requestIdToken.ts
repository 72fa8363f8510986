import { randomUUID } from 'expo-crypto';
import { jwtDecode } from 'jwt-decode';

import { webAuthentication } from '#/platform/web-authentication';
import { toQueryString } from '#/utils/queryString';
import type { SignInProvider } from './SignInProvider';

interface IdTokenRequest {
  provider: SignInProvider;
  authorizationUrl: string;
  clientId: string;
}

interface IdTokenClaims {
  sub: string;
  email?: string;
  nonce?: string;
}

const CANCELLED = new Set(['access_denied', 'user_cancelled_authorize']);

/** Lets the person sign in on the provider's page. Resolves to null when they change their mind. */
export async function requestIdToken({ provider, authorizationUrl, clientId }: IdTokenRequest) {
  const state = randomUUID();
  const nonce = randomUUID();
  const returnAddress = webAuthentication.returnAddress(`sign-in/${provider.toLowerCase()}`);
  const query = toQueryString({
    client_id: clientId,
    redirect_uri: returnAddress,
    response_type: 'id_token',
    scope: 'openid email profile',
    // Lets the person choose each time, also after signing out of the app.
    prompt: 'select_account',
    state,
    nonce,
  });

  const result = await webAuthentication.authorise({ url: `${authorizationUrl}?${query}`, returnAddress });
  if (result.type === 'cancel') return null;
  if (result.type === 'failure') throw result.error;

  const answer = new URLSearchParams(new URL(result.url).hash.slice(1));
  if (answer.get('state') !== state) throw new Error('The answer belongs to another sign-in');
  const reason = answer.get('error');
  if (reason && CANCELLED.has(reason)) return null;
  if (reason) throw new Error(`The provider refused the sign-in: ${reason}`);

  const idToken = answer.get('id_token');
  if (!idToken) throw new Error(`No ${provider} idToken`);
  const claims = jwtDecode<IdTokenClaims>(idToken);
  if (claims.nonce !== nonce) throw new Error('The idToken was made for another sign-in');
  return { idToken, userId: claims.sub, email: claims.email };
}
