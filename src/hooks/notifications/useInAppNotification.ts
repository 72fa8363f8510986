import { createContext, useContext } from 'react';

import type { PushMessage } from '#/platform/push';

interface InAppNotifications {
  /** The one that the banner shows. */
  notification: PushMessage | null;
  displayNotification(notification: PushMessage): void;
  dismissNotification(): void;
  /** Whether the banner's reply field is open; the banner then stays. */
  showKeyboard: boolean;
  replyToMessage(text: string): Promise<void>;
}

export const InAppNotificationContext = createContext<InAppNotifications>({
  notification: null,
  displayNotification() {},
  dismissNotification() {},
  showKeyboard: false,
  replyToMessage: async () => {},
});

export const useInAppNotification = () => useContext(InAppNotificationContext);
