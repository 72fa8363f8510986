import type { PushMessage } from '#/platform/push';
import { Analytics } from './Analytics';
import { AnalyticsEvent } from './AnalyticsEvent';

type Properties = Record<string, unknown>;

const pushNotificationClicked = (properties: Properties) =>
  Analytics.trackEvent(AnalyticsEvent.PUSH_NOTIFICATION_CLICKED, properties);

export const notificationCenterVisited = () =>
  Analytics.trackEvent(AnalyticsEvent.NOTIFICATION_CENTER_VISITED);

export const notificationVisited = (properties: Properties) =>
  Analytics.trackEvent(AnalyticsEvent.NOTIFICATION_VISITED, properties);

/** Reports the push that opened the app; a message that is neither ours nor a campaign's is not reported. */
export function trackFirebaseRemoteMessage({ data, body }: PushMessage) {
  const common = { message: String(body), screen: String(data.screen) };
  if ('notificationId' in data) {
    pushNotificationClicked({
      notification_id: String(data.notificationId),
      title: String(data.notificationType),
      ...common,
    });
  } else if ('campaignName' in data) {
    pushNotificationClicked({
      title: 'CUSTOM_PUSH_NOTIFICATION',
      ...common,
      campaign_name: String(data.campaignName),
    });
  }
}
