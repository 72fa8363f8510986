import { SkipFriendDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

/** Tells the backend whom not to suggest again. Nobody waits for it, so a failure isn't shown. */
export function useSkipFriend() {
  const profileId = useActiveProfileId();

  return async (friendProfileId: number, cardType = 'profile') => {
    Analytics.trackEvent(AnalyticsEvent.FRIENDS_FRIEND_SKIPPED, {
      skipped_profile_id: friendProfileId,
      card_type: cardType,
    });
    if (profileId === undefined) return;
    try {
      await obluneFetch(SkipFriendDocument, { input: { profileId, friendProfileId } })();
      LoggerService.debug('Friend skipped successfully', { friendProfileId });
    } catch (error) {
      LoggerService.error('Error skipping friend', { error, friendProfileId });
    }
  };
}
