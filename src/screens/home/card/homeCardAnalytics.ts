import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

export const trackHomeCardEngagedEvent = (profileId: number, area: 'status' | 'profileName' | 'cta') =>
  Analytics.trackEvent(AnalyticsEvent.HOME_CARD_ENGAGED, {
    card_type: 'profile',
    profile_id: profileId,
    engaged_area: area,
  });
