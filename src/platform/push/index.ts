import * as Notifications from 'expo-notifications';

import type { Push, PushMessage } from './types';

export type { PushMessage };

// The app draws its own banner for what arrives while it is in front.
Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: false,
    shouldShowList: false,
    shouldPlaySound: false,
    shouldSetBadge: false,
  }),
});

/** Android shows no notification outside a channel. */
void Notifications.setNotificationChannelAsync('default', {
  name: 'Notifications',
  importance: Notifications.AndroidImportance.HIGH,
}).catch(() => {});

function toMessage({ request }: Notifications.Notification): PushMessage {
  const { title, body, data } = request.content;
  const remote =
    request.trigger && 'remoteMessage' in request.trigger ? request.trigger.remoteMessage : undefined;
  return {
    id: remote?.messageId ?? request.identifier,
    title: title ?? undefined,
    body: body ?? undefined,
    data: remote?.data ?? toTexts(data),
  };
}

const toTexts = (data: Record<string, unknown> | null | undefined) =>
  Object.fromEntries(
    Object.entries(data ?? {}).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );

/** At this point nobody can have tapped another one. */
const initial = Notifications.getLastNotificationResponse()?.notification;
let untaken = initial;

export const push: Push = {
  deviceToken: async () => String((await Notifications.getDevicePushTokenAsync()).data),
  onTokenRefresh(listener) {
    const subscription = Notifications.addPushTokenListener(({ data }) => listener(String(data)));
    return () => subscription.remove();
  },
  onForegroundMessage(listener) {
    const subscription = Notifications.addNotificationReceivedListener((notification) =>
      listener(toMessage(notification)),
    );
    return () => subscription.remove();
  },
  async takeInitialMessage() {
    const message = untaken ? toMessage(untaken) : null;
    untaken = undefined;
    return message;
  },
  onOpened(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
      // The one that started the app is reported here as well.
      if (notification.request.identifier !== initial?.request.identifier) listener(toMessage(notification));
    });
    return () => subscription.remove();
  },
  setBadge: async (count) => void (await Notifications.setBadgeCountAsync(count)),
};
