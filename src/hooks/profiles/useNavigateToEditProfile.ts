import { useActiveProfileId } from '#/hooks/user/useUser';
import { openInTab } from '#/navigation/openInTab';
import { useProfileAnalytics } from './useProfileAnalytics';

export function useNavigateToEditProfile() {
  const profileId = useActiveProfileId();
  const { trackProfileEditButtonEvent } = useProfileAnalytics();
  return {
    onNavigateToEditProfile() {
      openInTab('EditProfile');
      if (profileId) trackProfileEditButtonEvent(profileId);
    },
  };
}
