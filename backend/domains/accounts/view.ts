import type { Account, Context } from '../../core/domain';
import { chatUserId, signChatToken } from '../chats/token';
import { ageOf } from '../people/ages';
import type { Person } from '../people/state';
import { mainPerson } from './state';

export function ownProfile(person: Person, account: Account, { world, sid = '' }: Context) {
  return {
    ...person,
    email: account.email,
    displayName: person.name,
    isFollowing: false,
    age: ageOf(person, world.clock.now()),
    messagingToken: {
      accessToken: signChatToken(world, chatUserId(person.id), sid),
      externalId: chatUserId(person.id),
    },
  };
}

export function userOf(account: Account, context: Context) {
  const person = mainPerson(context.world, account);
  return {
    id: account.id,
    email: account.email,
    usedSocialLogin: account.usedSocialLogin,
    profiles: person ? [ownProfile(person, account, context)] : [],
    settings: {
      notifications: true,
      whatsAppNumber: '',
      supportEmail: 'support@oblune.test',
      termsAndConditionsURL: `${context.world.origin}/legal/terms`,
      privacyPolicyURL: `${context.world.origin}/legal/privacy`,
    },
  };
}
