import { useActiveProfileId } from '#/hooks/user/useUser';
import { openInTab } from '#/navigation/openInTab';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

export function useNavigateToEditProfile() {
  const profileId = useActiveProfileId();
  return {
    onNavigateToEditProfile() {
      openInTab('EditProfile');
      Analytics.trackEvent(AnalyticsEvent.PROFILE_EDIT_CLICKED, { profile_id: profileId });
    },
  };
}
