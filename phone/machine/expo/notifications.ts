import type { PushMessage } from '../../Phone';
import type { Device } from '../Device';
import type { NativeModule } from './objects';

let last = 0;

/** A message from Google's service as Android hands it over. */
function toNotification({ title, body, data = {} }: PushMessage) {
  const id = `message-${++last}`;
  return {
    date: Date.now(),
    request: {
      identifier: id,
      content: { title, subtitle: null, body, data, sound: null, badge: null, categoryIdentifier: null },
      trigger: {
        type: 'push',
        channelId: 'default',
        remoteMessage: { messageId: id, data, notification: { title, body } },
      },
    },
  };
}

const toResponse = (message: PushMessage) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: toNotification(message),
});

export function createNotifications({ world, permissions, startPush }: Device) {
  const opening = startPush && toResponse(startPush);
  return {
    modules: {
      ExpoNotificationPermissionsModule: {
        getPermissionsAsync: () => permissions.get('notifications'),
        requestPermissionsAsync: () => permissions.request('notifications'),
      },
      NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
      ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'fake-device-token' },
      ExpoNotificationsEmitter: {
        getLastNotificationResponse: () => opening,
        clearLastNotificationResponse() {},
      },
      ExpoNotificationChannelManager: {
        setNotificationChannelAsync: async (id: string, channel: object) => ({ id, ...channel }),
      },
      ExpoBadgeModule: {
        async setBadgeCountAsync(count: number) {
          world.badge = count;
          return true;
        },
        getBadgeCountAsync: async () => world.badge,
      },
    },
    /** What happens from outside. */
    connect(modules: Record<string, NativeModule>) {
      world.receivePush = (message) => {
        const notification = toNotification(message);
        modules.ExpoNotificationsEmitter!.emit('onDidReceiveNotification', notification);
        const { identifier: id } = notification.request;
        modules.ExpoNotificationsHandlerModule!.emit('onHandleNotification', { id, notification });
      };
      world.openPush = (message) =>
        modules.ExpoNotificationsEmitter!.emit('onDidReceiveNotificationResponse', toResponse(message));
    },
  };
}
