import { randomInt } from 'node:crypto';

import { accountOf, actingProfile } from '../../core/acting';
import type { Domain } from '../../core/domain';
import { badRequest, businessError, forbidden } from '../../core/errors';
import { people } from '../people/state';
import { requirePerson } from '../people/view';
import { accountRoutes } from './routes';
import { signInPage } from './signInPage';
import { accountByEmail, accountOfProfile, accounts, sendMail } from './state';
import { ownProfile, userOf } from './view';

const MAX_CODE_ATTEMPTS = 10;

export const accountsDomain: Domain = {
  name: 'accounts',
  resolvers: {
    Query: {
      user: (_, _args, context) => userOf(accountOf(context), context),
      profile: (_, { profileId }, context) => {
        const person = people(context.world).byId.get(actingProfile(context, profileId));
        const owner = person && accountOfProfile(context.world, person.id);
        return owner ? ownProfile(person, owner, context) : null;
      },
    },
    Mutation: {
      requestEmailVerification: (_, { requestEmailVerificationInput: { email } }, { world }) => {
        if (accountByEmail(world, email)) {
          throw businessError('UserAlreadyExistsError', 'ALREADY_EXISTS', 'This e-mail address is taken');
        }
        const code = String(randomInt(10_000)).padStart(4, '0');
        accounts(world).emailCodes.set(email.toLowerCase(), { code, attempts: 0, isConfirmed: false });
        sendMail(world, { to: email, subject: 'Your code', code });
        return { success: true };
      },
      verifyEmail: (_, { verifyEmailInput: { email, code } }, { world }) => {
        const sent = accounts(world).emailCodes.get(email.toLowerCase());
        if (!sent) throw badRequest('No code was sent to this address');
        if (sent.attempts >= MAX_CODE_ATTEMPTS) throw badRequest('Too many attempts. Ask for a new code');
        sent.attempts++;
        sent.isConfirmed = sent.code === code;
        return { success: sent.isConfirmed };
      },
      banProfile: (_, { input: { profileId } }, context) => {
        if (accountOf(context).roleLevel !== 'ADMIN') throw forbidden('For administrators alone');
        const { world } = context;
        const account = accountOfProfile(world, requirePerson(context, profileId).id);
        if (account) account.isSuspended = true;
        return { success: true };
      },
    },
  },
  routes(server, world) {
    accountRoutes(server, world);
    signInPage(server, world);
  },
};
