import type { FastifyInstance, FastifyRequest } from 'fastify';
import { randomBytes } from 'node:crypto';

import type { Account } from '../../core/domain';
import { Refusal, textsOf } from '../../core/rest';
import { bearerOf, readToken } from '../../core/tokens';
import type { World } from '../../core/world';
import { hashPassword, isPassword } from './password';
import { accountOfRequest, findCaller, findSession, openSession, renewSession } from './session';
import { readIdToken } from './signInPage';
import { accountByEmail, accounts, createAccount, endSessions, sendMail, type Session } from './state';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const MIN_PASSWORD_LENGTH = 8;

type Texts = Record<string, string | undefined>;
type Handler = (world: World, body: Texts, request: FastifyRequest) => unknown;

function isBanned(world: World, account: Account, request: FastifyRequest) {
  const { bannedDevices } = accounts(world);
  const deviceId = String(request.headers['x-app-device-id'] ?? '');
  return account.isSuspended || bannedDevices.has('*') || bannedDevices.has(deviceId);
}

/** Every way in ends here, so that a banned device finds all of them closed. */
function letIn(world: World, account: Account, request: FastifyRequest) {
  if (isBanned(world, account, request)) throw new Refusal(403, 'DEVICE_BANNED');
  return openSession(world, account);
}

/** The provider vouches for the address, so an account that has it is this person's. */
function signInWith(provider: string, idToken: unknown, world: World, request: FastifyRequest) {
  const person = readIdToken(provider, idToken, world.clock.now());
  if (!person) throw new Refusal(401, 'INVALID_CREDENTIALS', 'The credential is not valid');
  const account =
    accountByEmail(world, person.email) ??
    createAccount(world, {
      email: person.email,
      displayName: person.name,
      password: null,
      usedSocialLogin: true,
      referrer: textsOf(request.body).referrer,
    });
  return letIn(world, account, request);
}

function checkPassword(password: string) {
  if (password.length < MIN_PASSWORD_LENGTH)
    throw new Refusal(400, 'WEAK_PASSWORD', 'The password is too short');
}

const HANDLERS: Record<string, Handler> = {
  '/auth/sign-up'(world, { email = '', password = '', referrer }, request) {
    const { emailCodes } = accounts(world);
    if (!EMAIL.test(email)) throw new Refusal(400, 'INVALID_EMAIL', 'The e-mail address is not valid');
    checkPassword(password);
    if (accountByEmail(world, email))
      throw new Refusal(409, 'ALREADY_EXISTS', 'This e-mail address is taken');
    if (!emailCodes.get(email.toLowerCase())?.isConfirmed) throw new Refusal(403, 'EMAIL_NOT_VERIFIED');
    emailCodes.delete(email.toLowerCase());
    const account = createAccount(world, {
      email,
      password: hashPassword(password),
      usedSocialLogin: false,
      referrer,
    });
    return letIn(world, account, request);
  },

  '/auth/login'(world, { email = '', password = '' }, request) {
    const account = accountByEmail(world, email);
    if (!account || !isPassword(password, account.password)) {
      throw new Refusal(401, 'INVALID_CREDENTIALS', 'E-mail address or password is wrong');
    }
    return letIn(world, account, request);
  },

  '/auth/login-google': (world, { credential }, request) => signInWith('google', credential, world, request),

  '/auth/login-apple'(world, _body, request) {
    const body = request.body as { credential?: { identityToken?: unknown } } | undefined;
    return signInWith('apple', body?.credential?.identityToken, world, request);
  },

  '/auth/refresh-token'(world, _body, request) {
    const state = accounts(world);
    const refreshToken = bearerOf(request.headers.authorization);
    const session = findSession(world, refreshToken);
    const account = session && state.byId.get(session.accountId);
    if (account && isBanned(world, account, request)) throw new Refusal(401, 'DEVICE_BANNED');
    if (session && account) return renewSession(world, account, session);
    const accountId = readToken<Session>(refreshToken)?.accountId;
    throw new Refusal(401, accountId && !state.byId.has(accountId) ? 'ACCOUNT_DELETED' : 'Unauthorized');
  },

  '/auth/sign-out'(world, _body, request) {
    const state = accounts(world);
    const refreshToken = bearerOf(request.headers.authorization);
    const session = findSession(world, refreshToken);
    if (session) {
      state.sessions.delete(refreshToken);
      state.endedSessions.add(session.sid);
    }
    return { success: true };
  },

  '/users/add-device-token'(world, { fcmToken }, request) {
    const { id: accountId } = accountOfRequest(world, request);
    const { sid = '' } = findCaller(world, request.headers.authorization);
    if (fcmToken) accounts(world).devices.set(fcmToken, { accountId, sid });
    return { success: true };
  },

  /** The answer is the same for every address, so that nobody learns who has an account. */
  '/users/request-password-reset'(world, { email = '' }) {
    const account = accountByEmail(world, email);
    if (account) {
      const code = randomBytes(16).toString('base64url');
      accounts(world).resetTokens.set(code, account.email);
      const link = `oblune://app/reset-password?code=${code}&email=${encodeURIComponent(account.email)}`;
      sendMail(world, { to: account.email, subject: 'Reset your password', code, link });
    }
    return { success: true };
  },

  '/users/reset-password'(world, { oneTimeToken = '', email = '', newPassword = '' }) {
    const { resetTokens } = accounts(world);
    const account = accountByEmail(world, email);
    if (!account || resetTokens.get(oneTimeToken) !== account.email) {
      throw new Refusal(400, 'INVALID_TOKEN', 'This link has expired');
    }
    checkPassword(newPassword);
    resetTokens.delete(oneTimeToken);
    account.password = hashPassword(newPassword);
    endSessions(world, account.id);
    return { success: true };
  },
};

export function accountRoutes(server: FastifyInstance, world: () => World) {
  for (const [path, handle] of Object.entries(HANDLERS)) {
    server.post(`/api${path}`, async (request) => handle(world(), textsOf(request.body), request));
  }

  server.get('/control/mails', () => accounts(world()).mails);
  server.post('/control/expire-tokens', () => {
    accounts(world()).tokensValidFrom = Math.floor(world().clock.now().getTime() / 1000) + 1;
    world().clock.advance(1000);
    return { success: true };
  });
  server.post('/control/end-sessions', () => {
    endSessions(world());
    return { success: true };
  });
  /** A device by its id, or all of them. */
  server.post<{ Body: { deviceId?: string } | undefined }>('/control/ban-device', ({ body }) => {
    accounts(world()).bannedDevices.add(body?.deviceId ?? '*');
    return { success: true };
  });
}
