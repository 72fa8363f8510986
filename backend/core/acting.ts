import type { Context } from './domain';
import { forbidden, unauthorized } from './errors';

/** The signed-in account. */
export function accountOf({ account }: Context) {
  if (!account) throw unauthorized();
  return account;
}

/**
 * The profile that acts: the token's own. An argument that names a profile has to name that one; administrators
 * alone act for others.
 */
export function actingProfile(context: Context, profileId?: number | null): number {
  const account = accountOf(context);
  const [own] = account.profileIds;
  if (own === undefined) throw forbidden('The account has no profile yet');
  if (profileId === undefined || profileId === null || profileId === own) return own;
  if (account.roleLevel === 'ADMIN') return profileId;
  throw forbidden('This profile belongs to somebody else');
}
