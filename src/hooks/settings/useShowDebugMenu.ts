import { ENVIRONMENT, ServiceSettings } from '#/core/settings/buildConstants';
import { useActiveUser } from '#/hooks/user/useUser';

/** A build without a staff domain has no staff: every address ends with an empty string. */
export function isStaffEmail(email: string | undefined, staffDomain = ServiceSettings.staffEmailDomain) {
  const domain = staffDomain.replace(/^@/, '');
  return domain !== '' && !!email?.endsWith(`@${domain}`);
}

/** Whether the developer screen is open to this person. */
export function useShowDebugMenu() {
  const user = useActiveUser();
  return ENVIRONMENT !== 'prod' || isStaffEmail(user?.email);
}
