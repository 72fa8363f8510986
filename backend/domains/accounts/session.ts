import type { FastifyRequest } from 'fastify';
import { randomBytes } from 'node:crypto';

import type { Account } from '../../core/domain';
import { Refusal } from '../../core/rest';
import { bearerOf, readToken, signToken } from '../../core/tokens';
import type { World } from '../../core/world';
import { accounts } from './state';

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

export function accountOfRequest(world: World, request: FastifyRequest) {
  const account = findAccount(world, request.headers.authorization);
  if (!account) throw new Refusal(401, 'Unauthorized');
  return account;
}
