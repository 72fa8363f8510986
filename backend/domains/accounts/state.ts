import type { Account } from '../../core/domain';
import { worldState, type World } from '../../core/world';
import { demoPerson, people, type Person } from '../people/state';
import { hashPassword } from './password';

export const DEMO_PASSWORD = 'oblune-demo';

export interface DemoAccount {
  email: string;
  handle: string;
  note: string;
  roleLevel?: 'ADMIN' | 'MODERATOR';
  usedSocialLogin?: boolean;
  isUnverified?: boolean;
  isSuspended?: boolean;
}

export const DEMO_ACCOUNTS: DemoAccount[] = [
  { email: 'ravi@oblune.test', handle: 'ravi.wav', note: 'a listener with a rich profile' },
  { email: 'ines@oblune.test', handle: 'ines', note: 'another listener' },
  { email: 'mira@oblune.test', handle: 'mirasol', note: 'an artist' },
  { email: 'greta@staff.oblune.test', handle: 'greta', note: 'an administrator', roleLevel: 'ADMIN' },
  { email: 'idris@staff.oblune.test', handle: 'idris', note: 'a moderator', roleLevel: 'MODERATOR' },
  { email: 'milo@oblune.test', handle: 'milo', note: 'signs in with Google', usedSocialLogin: true },
  { email: 'noor@oblune.test', handle: 'noor', note: 'not verified yet', isUnverified: true },
  { email: 'tomas@oblune.test', handle: 'tomas', note: 'suspended', isSuspended: true },
  { email: 'wren@oblune.test', handle: 'wren', note: 'on the waiting list' },
  { email: 'omar@oblune.test', handle: 'omar', note: 'could not be verified' },
  { email: 'celeste@oblune.test', handle: 'celeste', note: 'needs a newer app' },
];

export interface Mail {
  to: string;
  subject: string;
  /** What a walk reads from the mail. */
  code?: string;
  link?: string;
  sentAt: string;
}

export interface Session {
  accountId: number;
  sid: string;
}

interface AccountsState {
  byId: Map<number, Account>;
  /** By refresh token. */
  sessions: Map<string, Session>;
  /** The refresh tokens that an access token replaces once it is used; until then its answer may have been lost. */
  replaced: Map<string, string[]>;
  endedSessions: Set<string>;
  /** Access tokens made before this moment, in seconds, have expired. */
  tokensValidFrom: number;
  /** The ids of devices; `*` stands for all, for walks that don't know the id. */
  bannedDevices: Set<string>;
  /** Who is signed in on a device, by the device's push token. */
  devices: Map<string, Session>;
  emailCodes: Map<string, { code: string; attempts: number; isConfirmed: boolean }>;
  resetTokens: Map<string, string>;
  mails: Mail[];
  nextId: number;
}

const FIRST_ID = 501;

export const accounts = worldState((world: World): AccountsState => {
  const seeded = DEMO_ACCOUNTS.map(
    (
      { email, handle, roleLevel, usedSocialLogin = false, isUnverified, isSuspended = false },
      index,
    ): Account => {
      const person = demoPerson(world, handle);
      person.roleLevel = roleLevel ?? null;
      person.isVerified = !isUnverified;
      return {
        id: FIRST_ID + index,
        email,
        password: usedSocialLogin ? null : hashPassword(DEMO_PASSWORD),
        profileIds: [person.id],
        displayName: person.name,
        roleLevel,
        usedSocialLogin,
        isSuspended,
      };
    },
  );

  return {
    byId: new Map(seeded.map((account) => [account.id, account])),
    sessions: new Map(),
    replaced: new Map(),
    endedSessions: new Set(),
    tokensValidFrom: 0,
    bannedDevices: new Set(),
    devices: new Map(),
    emailCodes: new Map(),
    resetTokens: new Map(),
    mails: [],
    nextId: FIRST_ID + seeded.length,
  };
});

export const accountByEmail = (world: World, email: string) =>
  [...accounts(world).byId.values()].find((account) => account.email === email.trim().toLowerCase());

export const accountOfProfile = (world: World, profileId: number) =>
  [...accounts(world).byId.values()].find(({ profileIds }) => profileIds.includes(profileId));

type NewAccount = Pick<Account, 'email' | 'password' | 'usedSocialLogin' | 'referrer'> & {
  displayName?: string;
};

/** A new account has a name, from its address or from a provider, and no profile: onboarding makes that. */
export function createAccount(world: World, { displayName, ...fields }: NewAccount) {
  const state = accounts(world);
  const [handle = ''] = fields.email.trim().toLowerCase().split('@');
  const account: Account = {
    ...fields,
    id: state.nextId++,
    email: fields.email.trim().toLowerCase(),
    profileIds: [],
    displayName: displayName || handle.charAt(0).toUpperCase() + handle.slice(1),
    isSuspended: false,
  };
  state.byId.set(account.id, account);
  return account;
}

export function endSessions(world: World, accountId?: number) {
  const { sessions, endedSessions } = accounts(world);
  for (const [refreshToken, session] of sessions) {
    if (accountId !== undefined && session.accountId !== accountId) continue;
    sessions.delete(refreshToken);
    endedSessions.add(session.sid);
  }
}

/** Who acts when a walk lets somebody do something; most demo people have no account of their own. */
export const actorOf = (
  world: World,
  { id, name, handle }: Pick<Person, 'id' | 'name' | 'handle'>,
): Account =>
  accountOfProfile(world, id) ?? {
    id: -id,
    email: `${handle}@oblune.test`,
    password: null,
    profileIds: [id],
    displayName: name,
    usedSocialLogin: false,
    isSuspended: false,
  };

export const mainPerson = (world: World, account: Account) =>
  people(world).byId.get(account.profileIds[0] ?? 0);

export function sendMail(world: World, mail: Omit<Mail, 'sentAt'>) {
  // No browser opens the app's own scheme, but the web app takes a link as a parameter.
  const address = mail.link && `${world.origin}/?link=${encodeURIComponent(mail.link)}`;
  world.print(`Mail to ${mail.to}: ${mail.subject} ${address ?? mail.code ?? ''}`);
  accounts(world).mails.push({ ...mail, sentAt: world.clock.now().toISOString() });
}
