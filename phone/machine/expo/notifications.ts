import type { PushMessage } from '../../Phone';
import type { Device } from '../Device';
import { later } from '../timers';
import type { NativeModule } from './objects';

let last = 0;

/** A message from Google's service as it arrives while the app is in front. */
function toNotification({ title, body, data = {} }: PushMessage) {
  const id = `message-${++last}`;
  return {
    date: Date.now(),
    request: {
      identifier: id,
      content: {
        title,
        subtitle: null,
        body,
        data,
        sound: null,
        badge: null,
        sticky: false,
      },
      trigger: {
        type: 'push',
        channelId: 'default',
        remoteMessage: {
          messageId: id,
          data: { dataString: data.body ?? null, ...data },
          notification: { title, body },
        },
      },
    },
  };
}

/** One that the system showed by itself, and that was pressed: all that is left are the extras of its intent. */
const toResponse = ({ data }: PushMessage) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: {
    date: Date.now(),
    request: {
      identifier: `message-${++last}`,
      content: { title: null, data: { from: '1234', 'google.delivered_priority': 'normal', ...data } },
      trigger: { type: 'push', channelId: null },
    },
  },
});

/** Expo tells of a refusal also where nobody was asked yet. */
const toStatus = ({ granted, ...state }: { granted: boolean }) => ({
  ...state,
  granted,
  status: granted ? 'granted' : 'denied',
});

export function createNotifications({ app, world, permissions, startPush }: Device) {
  let pressed = startPush && toResponse(startPush);
  const checkGoogleFile = () => {
    if (!app.manifest.extra.constants.GOOGLE_WEB_API_CLIENT_ID)
      throw new Error('Unable to get Firebase Messaging instance');
  };
  return {
    modules: {
      ExpoNotificationPermissionsModule: {
        getPermissionsAsync: async () => toStatus(await permissions.get('notifications')),
        requestPermissionsAsync: async () => toStatus(await permissions.request('notifications')),
      },
      NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
      ExpoPushTokenManager: {
        async getDevicePushTokenAsync(this: NativeModule) {
          checkGoogleFile();
          const devicePushToken = 'fake-device-token';
          later(() => this.emit('onDevicePushToken', { devicePushToken }));
          return devicePushToken;
        },
        async unregisterForNotificationsAsync() {
          checkGoogleFile();
          return null;
        },
      },
      ExpoNotificationPresenter: { dismissAllNotificationsAsync: async () => {} },
      ExpoNotificationsEmitter: {
        getLastNotificationResponse: () => pressed,
        clearLastNotificationResponse: () => void (pressed = null),
      },
      ExpoNotificationChannelManager: {
        setNotificationChannelAsync: async (id: string, channel: object) => ({ id, ...channel }),
      },
      ExpoBadgeModule: {
        setBadgeCountAsync: async () => true,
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
      world.openPush = (message) => {
        pressed = toResponse(message);
        modules.ExpoNotificationsEmitter!.emit('onDidReceiveNotificationResponse', pressed);
      };
    },
  };
}
