import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

import { accounts } from '../domains/accounts/state';
import type { World } from './world';

export interface Account {
  id: number;
  email: string;
  /** Salt and hash; null for an account that signs in through a provider. */
  password: string | null;
  profileIds: number[];
  displayName: string;
  roleLevel?: 'ADMIN' | 'MODERATOR';
  usedSocialLogin: boolean;
  /** Finds every way in closed. */
  isSuspended: boolean;
}

export interface Tokens {
  accessToken: string;
  refreshToken: string;
}

interface Claims {
  sub: string;
  /** Which session the token belongs to. */
  sid: string;
  iat: number;
  exp: number;
}

const ACCESS_MINUTES = 15;
const encode = (value: string | object) =>
  Buffer.from(typeof value === 'string' ? value : JSON.stringify(value)).toString('base64url');

const HEADER = encode({ alg: 'HS256', typ: 'JWT' });
const secret = randomBytes(32);
const signatureOf = (text: string) => createHmac('sha256', secret).update(text).digest();

export function signToken(payload: object) {
  const text = `${HEADER}.${encode(payload)}`;
  return `${text}.${signatureOf(text).toString('base64url')}`;
}

/** The payload of a token that this backend has signed; null for every other text. */
export function readToken<Payload>(token: string): Payload | null {
  const [header, payload, signature] = token.split('.');
  if (!header || !payload || !signature) return null;
  const given = Buffer.from(signature, 'base64url');
  const expected = signatureOf(`${header}.${payload}`);
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return null;
  return JSON.parse(Buffer.from(payload, 'base64url').toString()) as Payload;
}

export function openSession(
  world: World,
  account: Account,
  sid = randomBytes(9).toString('base64url'),
): Tokens {
  const { sessions } = accounts(world);
  const now = Math.floor(world.clock.now().getTime() / 1000);
  const refreshToken = randomBytes(24).toString('base64url');
  sessions.set(refreshToken, { accountId: account.id, sid });

  const accessToken = signToken({
    sub: String(account.id),
    sid,
    iat: now,
    // Makes the tokens of one second differ.
    jti: randomBytes(6).toString('base64url'),
    exp: now + ACCESS_MINUTES * 60,
    email: account.email,
    profiles: account.profileIds,
    displayName: account.displayName,
    roleLevel: account.roleLevel,
    getStreamChatAuth: signToken({ user_id: `profile-${account.profileIds[0] ?? account.id}` }),
    dspSwapAuth: signToken({ swap: account.id }),
  });
  return { accessToken, refreshToken };
}

export const bearerOf = (header: string | undefined) => /^Bearer (.+)$/.exec(header ?? '')?.[1] ?? '';

/** Who makes a request; null when its token is none of ours, has expired or was ended. */
export function findAccount(world: World, authorization: string | undefined): Account | null {
  const claims = readToken<Claims>(bearerOf(authorization));
  if (!claims) return null;
  const state = accounts(world);
  const now = world.clock.now().getTime() / 1000;
  const isOver =
    claims.exp <= now || state.endedSessions.has(claims.sid) || claims.iat < state.tokensValidFrom;
  const account = state.byId.get(Number(claims.sub));
  return isOver || !account || account.isSuspended ? null : account;
}
