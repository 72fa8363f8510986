import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { randomBytes } from 'node:crypto';

import { takeAnswer } from '../../core/control';
import { bearerOf, findAccount, openSession, type Account } from '../../core/session';
import type { World } from '../../core/world';
import { hashPassword, isPassword } from './password';
import { accountByEmail, accounts, createAccount, sendMail } from './state';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const MIN_PASSWORD_LENGTH = 8;

type Body = Record<string, string | undefined>;
type Handler = (world: World, body: Body, request: FastifyRequest, reply: FastifyReply) => unknown;

const refuse = (reply: FastifyReply, status: number, error: string, message = error) =>
  reply.code(status).send({ statusCode: status, error, code: error, message });

/** Every way in ends here, so that a banned device finds all of them closed. */
function letIn(world: World, account: Account, request: FastifyRequest, reply: FastifyReply) {
  const state = accounts(world);
  const deviceId = String(request.headers['x-app-device-id'] ?? '');
  if (state.areAllDevicesBanned || state.bannedDevices.has(deviceId))
    return refuse(reply, 403, 'DEVICE_BANNED');
  return openSession(world, account);
}

const HANDLERS: Record<string, Handler> = {
  '/auth/sign-up'(world, { email = '', password = '' }, request, reply) {
    const { emailCodes } = accounts(world);
    if (!EMAIL.test(email)) return refuse(reply, 400, 'INVALID_EMAIL', 'The e-mail address is not valid');
    if (password.length < MIN_PASSWORD_LENGTH)
      return refuse(reply, 400, 'WEAK_PASSWORD', 'The password is too short');
    if (accountByEmail(world, email))
      return refuse(reply, 409, 'ALREADY_EXISTS', 'This e-mail address is taken');
    if (!emailCodes.get(email.toLowerCase())?.isConfirmed) return refuse(reply, 403, 'EMAIL_NOT_VERIFIED');
    const account = createAccount(world, { email, password: hashPassword(password), usedSocialLogin: false });
    return letIn(world, account, request, reply);
  },

  '/auth/login'(world, { email = '', password = '' }, request, reply) {
    const account = accountByEmail(world, email);
    if (!account || !isPassword(password, account.password)) {
      return refuse(reply, 401, 'INVALID_CREDENTIALS', 'E-mail address or password is wrong');
    }
    return letIn(world, account, request, reply);
  },

  '/auth/refresh-token'(world, _body, request, reply) {
    const state = accounts(world);
    const refreshToken = bearerOf(request.headers.authorization);
    const session = state.sessions.get(refreshToken);
    const account = session && state.byId.get(session.accountId);
    if (!session || !account) return refuse(reply, 401, 'Unauthorized');
    if (state.areAllDevicesBanned) return refuse(reply, 401, 'DEVICE_BANNED');
    state.sessions.delete(refreshToken);
    return openSession(world, account, session.sid);
  },

  '/auth/sign-out'(world, { fcmToken }, request) {
    const state = accounts(world);
    const refreshToken = bearerOf(request.headers.authorization);
    const session = state.sessions.get(refreshToken);
    if (session) {
      state.sessions.delete(refreshToken);
      state.endedSessions.add(session.sid);
      if (fcmToken) state.deviceTokens.get(session.accountId)?.delete(fcmToken);
    }
    return { success: true };
  },

  '/users/add-device-token'(world, { fcmToken }, request, reply) {
    const account = findAccount(world, request.headers.authorization);
    if (!account) return refuse(reply, 401, 'Unauthorized');
    const { deviceTokens } = accounts(world);
    if (fcmToken) deviceTokens.set(account.id, new Set([...(deviceTokens.get(account.id) ?? []), fcmToken]));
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

  '/users/reset-password'(world, { oneTimeToken = '', email = '', newPassword = '' }, _request, reply) {
    const { resetTokens } = accounts(world);
    const account = accountByEmail(world, email);
    if (!account || resetTokens.get(oneTimeToken) !== account.email) {
      return refuse(reply, 400, 'INVALID_TOKEN', 'This link has expired');
    }
    if (newPassword.length < MIN_PASSWORD_LENGTH) return refuse(reply, 400, 'WEAK_PASSWORD');
    resetTokens.delete(oneTimeToken);
    account.password = hashPassword(newPassword);
    return { success: true };
  },
};

export function accountRoutes(server: FastifyInstance, world: () => World) {
  for (const [path, handle] of Object.entries(HANDLERS)) {
    server.post(`/api${path}`, async (request, reply) => {
      const planned = await takeAnswer(world(), path);
      if (planned?.answer === 'fail') {
        return refuse(
          reply,
          planned.status ?? 500,
          planned.errorCode ?? 'INTERNAL_SERVER_ERROR',
          planned.error.message,
        );
      }
      return handle(world(), (request.body ?? {}) as Body, request, reply);
    });
  }

  server.get('/control/mails', () => accounts(world()).mails);
  server.post('/control/expire-tokens', () => {
    accounts(world()).tokensValidFrom = Math.floor(world().clock.now().getTime() / 1000) + 1;
    world().clock.advance(1000);
    return { success: true };
  });
  server.post('/control/end-sessions', () => {
    const state = accounts(world());
    state.tokensValidFrom = Number.MAX_SAFE_INTEGER;
    state.sessions.clear();
    return { success: true };
  });
  server.post('/control/ban-device', () => {
    accounts(world()).areAllDevicesBanned = true;
    return { success: true };
  });
}
