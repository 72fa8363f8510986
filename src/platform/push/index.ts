import * as Notifications from 'expo-notifications';

import { openStore } from '#/platform/key-value-store';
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
});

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

const store = openStore('Push');
const REMEMBERED = 20;

/**
 * Android delivers the notification that started the app again when the app is reopened from the recent apps.
 */
function isNew({ date, request }: Notifications.Notification) {
  const key = `${request.identifier} ${date}`;
  const opened = JSON.parse(store.getString('opened') ?? '[]') as string[];
  if (opened.includes(key)) return false;
  store.set('opened', JSON.stringify([key, ...opened].slice(0, REMEMBERED)));
  return true;
}

/** Android announces each token that it is asked for as if it were new. */
let knownToken: string | null = null;

export const push: Push = {
  async deviceToken() {
    knownToken = String((await Notifications.getDevicePushTokenAsync()).data);
    return knownToken;
  },
  onTokenRefresh(listener) {
    const subscription = Notifications.addPushTokenListener(({ data }) => {
      if (data === knownToken) return;
      knownToken = String(data);
      listener();
    });
    return () => subscription.remove();
  },
  async giveUpToken() {
    await Notifications.dismissAllNotificationsAsync();
    await Notifications.unregisterForNotificationsAsync();
  },
  onForegroundMessage(listener) {
    const subscription = Notifications.addNotificationReceivedListener((notification) =>
      listener(toMessage(notification)),
    );
    return () => subscription.remove();
  },
  async takeInitialMessage() {
    const notification = Notifications.getLastNotificationResponse()?.notification;
    return notification && isNew(notification) ? toMessage(notification) : null;
  },
  onOpened(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
      // The one that started the app may be reported here as well.
      if (isNew(notification)) listener(toMessage(notification));
    });
    return () => subscription.remove();
  },
  setBadge: async (count) => void (await Notifications.setBadgeCountAsync(count)),
};
