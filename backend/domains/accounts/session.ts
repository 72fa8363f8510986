import type { FastifyRequest } from 'fastify';
import { randomBytes } from 'node:crypto';

import type { Account, Context } from '../../core/domain';
import { Refusal } from '../../core/rest';
import { bearerOf, keptSecret, readToken, signToken } from '../../core/tokens';
import type { World } from '../../core/world';
import { chatUserId, signChatToken } from '../chats/token';
import { accounts, type Session } from './state';

interface Claims {
  sub: string;
  /** Which session the token belongs to. */
  sid: string;
  iat: number;
  exp: number;
}

const ACCESS_MINUTES = 15;

export function openSession(world: World, account: Account, sid = randomBytes(9).toString('base64url')) {
  const { sessions } = accounts(world);
  const now = Math.floor(world.clock.now().getTime() / 1000);
  const session: Session = { accountId: account.id, sid };
  const refreshToken = signToken({ ...session, jti: randomBytes(12).toString('base64url') });
  sessions.set(refreshToken, session);

  const accessToken = signToken({
    sub: String(account.id),
    sid,
    iat: now,
    // Keeps tokens made in the same second apart.
    jti: randomBytes(6).toString('base64url'),
    exp: now + ACCESS_MINUTES * 60,
    email: account.email,
    profiles: account.profileIds,
    displayName: account.displayName,
    roleLevel: account.roleLevel,
    getStreamChatAuth: signChatToken(world, chatUserId(account.profileIds[0] ?? account.id), sid),
    dspSwapAuth: signToken({ swap: account.id }),
  });
  return { accessToken, refreshToken };
}

export function renewSession(world: World, account: Account, { sid }: Session) {
  const { sessions, replaced } = accounts(world);
  const older = [...sessions]
    .filter(([, session]) => session.sid === sid)
    .map(([refreshToken]) => refreshToken);
  const tokens = openSession(world, account, sid);
  replaced.set(tokens.accessToken, older);
  return tokens;
}

/** The session that a refresh token belongs to. During development, one from before a restart counts too. */
export function findSession(world: World, refreshToken: string): Session | null {
  const { sessions, endedSessions } = accounts(world);
  const session = sessions.get(refreshToken) ?? (keptSecret ? readToken<Session>(refreshToken) : null);
  return session && !endedSessions.has(session.sid) ? session : null;
}

/** Who makes a request, and in which session; no account when its token isn't ours, has expired or was revoked. */
export function findCaller(
  world: World,
  authorization: string | undefined,
): Pick<Context, 'account' | 'sid'> {
  const accessToken = bearerOf(authorization);
  const claims = readToken<Claims>(accessToken);
  if (!claims) return { account: null };
  const state = accounts(world);
  const now = world.clock.now().getTime() / 1000;
  const isOver =
    claims.exp <= now || state.endedSessions.has(claims.sid) || claims.iat < state.tokensValidFrom;
  const account = state.byId.get(Number(claims.sub));
  if (isOver || !account || account.isSuspended) return { account: null };
  state.replaced.get(accessToken)?.forEach((refreshToken) => state.sessions.delete(refreshToken));
  state.replaced.delete(accessToken);
  return { account, sid: claims.sid };
}

export function accountOfRequest(world: World, request: FastifyRequest) {
  const { account } = findCaller(world, request.headers.authorization);
  if (!account) throw new Refusal(401, 'Unauthorized');
  return account;
}
