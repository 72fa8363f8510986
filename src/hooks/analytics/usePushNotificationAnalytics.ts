import type { PushMessage } from '#/platform/push';
import { useRetentionAnalytics } from './useRetentionAnalytics';

export function usePushNotificationAnalytics() {
  const { pushNotificationClicked } = useRetentionAnalytics();

  /** Reports the push that opened the app; a message that is neither ours nor a campaign's is not reported. */
  const trackFirebaseRemoteMessage = ({ data, body }: PushMessage) => {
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
  };

  return { trackFirebaseRemoteMessage };
}
