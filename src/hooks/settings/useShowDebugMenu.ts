import { ENVIRONMENT, ServiceSettings } from '#/core/settings/buildConstants';
import { useActiveUser } from '#/hooks/user/useUser';

/** A build that names no staff domain has no staff: every address would end with the empty text. */
export function isStaffEmail(email: string | undefined, staffDomain = ServiceSettings.staffEmailDomain) {
  const domain = staffDomain.replace(/^@/, '');
  return domain !== '' && !!email?.endsWith(`@${domain}`);
}

/** Whether the developer screen is open to this person. */
export function useShowDebugMenu() {
  const user = useActiveUser();
  return ENVIRONMENT !== 'prod' || isStaffEmail(user?.email);
}
