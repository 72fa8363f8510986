import { randomUUID } from 'expo-crypto';

import { webAuthentication } from '#/platform/web-authentication';
import { toQueryString } from '#/utils/queryString';

/** A music service that did not let the app in, with the reason that it gave. */
export class AuthorisationError extends Error {
  constructor(readonly code: string) {
    super(`The service refused the authorisation: ${code}`);
  }
}

interface Question {
  pageUrl: string;
  /** Distinguishes the service's answer from other links that open the app. */
  returnPath: string;
  parameters: Record<string, string>;
}

const DECLINED = new Set(['access_denied', 'USER_CANCELLED']);

/** Asks for the person's permission on the service's own page. Resolves to null when they refuse. */
export async function askOnServicePage({ pageUrl, returnPath, parameters }: Question) {
  const state = randomUUID();
  const returnAddress = webAuthentication.returnAddress(returnPath);
  const query = toQueryString({ ...parameters, redirect_uri: returnAddress, state });

  const result = await webAuthentication.authorise({ url: `${pageUrl}?${query}`, returnAddress });
  if (result.type === 'cancel') return null;
  if (result.type === 'failure') throw result.error;

  const { search, hash } = new URL(result.url);
  const answer = new URLSearchParams(hash ? hash.slice(1) : search);
  if (answer.get('state') !== state) throw new Error('The answer belongs to another authorisation');
  const code = answer.get('error');
  if (code && DECLINED.has(code)) return null;
  if (code) throw new AuthorisationError(code);
  return answer;
}
