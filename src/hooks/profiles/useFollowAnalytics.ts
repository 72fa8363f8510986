import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

/** Where somebody was followed, for the events that tell of it. */
export interface FollowInfo {
  referrer_profile_id: number | string;
  follow_source: 'profile' | 'player' | 'channel-members' | 'following-list' | 'unknown';
}

const followAnalytics = {
  trackProfileFollowedEvent: (properties: Record<string, unknown>) =>
    Analytics.trackEvent(AnalyticsEvent.PROFILE_FOLLOWED, properties),
  trackProfileUnfollowedEvent: (properties: Record<string, unknown>) =>
    Analytics.trackEvent(AnalyticsEvent.PROFILE_UNFOLLOWED, properties),
};

export const useFollowAnalytics = () => followAnalytics;
