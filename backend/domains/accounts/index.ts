import { accountOf, actingProfile } from '../../core/acting';
import type { Domain } from '../../core/domain';
import { badRequest } from '../../core/errors';
import { people } from '../people/state';
import { accountRoutes } from './routes';
import { accounts, sendMail } from './state';
import { ownProfile, userOf } from './view';

const MAX_CODE_ATTEMPTS = 10;

export const accountsDomain: Domain = {
  name: 'accounts',
  routes: accountRoutes,
  resolvers: {
    Query: {
      user: (_, _args, context) => userOf(accountOf(context), context),
      profile: (_, { profileId }, context) => {
        const person = people(context.world).byId.get(actingProfile(context, profileId));
        return person ? ownProfile(person, accountOf(context), context) : null;
      },
    },
    Mutation: {
      requestEmailVerification: (_, { requestEmailVerificationInput: { email } }, { world }) => {
        const code = String(world.random(`code ${email}`).integer(100000, 999999));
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
    },
  },
};
