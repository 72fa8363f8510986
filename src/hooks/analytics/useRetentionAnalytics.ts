import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

type Properties = Record<string, unknown>;

const retentionEvents = {
  pushNotificationClicked: (properties: Properties) =>
    Analytics.trackEvent(AnalyticsEvent.PUSH_NOTIFICATION_CLICKED, properties),
  notificationCenterVisited: () => Analytics.trackEvent(AnalyticsEvent.NOTIFICATION_CENTER_VISITED),
  notificationVisited: (properties: Properties) =>
    Analytics.trackEvent(AnalyticsEvent.NOTIFICATION_VISITED, properties),
};

export const useRetentionAnalytics = () => retentionEvents;
