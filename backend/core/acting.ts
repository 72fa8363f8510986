import type { Context } from './domain';
import { forbidden, unauthorized } from './errors';

/** The signed-in account. */
export function accountOf({ account }: Context) {
  if (!account) throw unauthorized();
  return account;
}

/**
 * The acting profile, taken from the token. An argument that names a profile has to name that one; only
 * administrators act for others.
 */
export function actingProfile(context: Context, profileId?: number | null): number {
  const account = accountOf(context);
  const [own] = account.profileIds;
  if (own === undefined) throw forbidden('The account has no profile yet');
  if (profileId === undefined || profileId === null || profileId === own) return own;
  if (account.roleLevel === 'ADMIN') return profileId;
  throw forbidden('This profile belongs to somebody else');
}

/**
 * Here, as in every publicProfile… operation, `profileId` says whom the request is about, not who makes it.
 */
const ABOUT_ANYBODY = [
  'banProfile',
  'chatRoomShareProfile',
  'getJoinedChatChannels',
  'grid',
  'kickChatChannelMember',
  'muteChatChannelMember',
  'ownedPaginatedItems',
];

interface ActorArguments {
  profileId?: number | null;
  input?: { profileId?: number | null } | null;
}

/** Refuses a request in somebody else's name before its resolver runs, so that none can forget to ask. */
export function checkActor(field: string, { profileId, input }: ActorArguments, context: Context) {
  if (field.startsWith('publicProfile') || ABOUT_ANYBODY.includes(field)) return;
  const actor = profileId ?? input?.profileId;
  if (actor !== undefined && actor !== null) actingProfile(context, actor);
}
