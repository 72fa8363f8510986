import { SkipFriendDocument } from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { change, operation } from '#/services/changes/change';

/** Tells the backend whom not to suggest again. Nobody waits for it, so a failure isn't shown. */
export function useSkipFriend() {
  const profileId = useActiveProfileId();

  return (friendProfileId: number, cardType = 'profile') => {
    Analytics.trackEvent(AnalyticsEvent.FRIENDS_FRIEND_SKIPPED, {
      skipped_profile_id: friendProfileId,
      card_type: cardType,
    });
    if (profileId === undefined) return;
    void change({
      of: `skip ${friendProfileId}`,
      ...operation(SkipFriendDocument, { input: { profileId, friendProfileId } }),
      isRepeatable: true,
      failure: null,
    });
  };
}
