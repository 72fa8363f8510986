import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

interface FollowInfoTap {
  profileId: number;
  followersCount: number;
  followingCount: number;
  buttonType: 'followers' | 'following';
}

const profileAnalytics = {
  trackProfileEditButtonEvent: (profileId: number) =>
    Analytics.trackEvent(AnalyticsEvent.PROFILE_EDIT_CLICKED, { profile_id: profileId }),
  trackGridItemAddedEvent: (ownerProfileId: number, itemReleaseId: number) =>
    Analytics.trackEvent(AnalyticsEvent.GRID_ITEM_ADDED, {
      grid_owner_profile_id: ownerProfileId,
      grid_item_release_id: itemReleaseId,
    }),
  trackGridPlayedEvent: (ownerProfileId: number) =>
    Analytics.trackEvent(AnalyticsEvent.GRID_PLAYED, { grid_owner_profile_id: ownerProfileId }),
  trackGridRearrangedEvent: (ownerProfileId: number) =>
    Analytics.trackEvent(AnalyticsEvent.GRID_REARRANGED, { grid_owner_profile_id: ownerProfileId }),
  trackProfileTapFollowInfoEvent({ profileId, followersCount, followingCount, buttonType }: FollowInfoTap) {
    const event =
      buttonType === 'followers'
        ? AnalyticsEvent.PROFILE_FOLLOWERS_CLICKED
        : AnalyticsEvent.PROFILE_FOLLOWING_CLICKED;
    Analytics.trackEvent(event, {
      profile_id: profileId,
      profile_number_followers: followersCount,
      profile_number_following: followingCount,
    });
  },
};

export const useProfileAnalytics = () => profileAnalytics;
