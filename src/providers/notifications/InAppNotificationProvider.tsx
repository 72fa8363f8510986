import { useEffect, useState, type PropsWithChildren } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { InAppNotificationContext } from '#/hooks/notifications/useInAppNotification';
import { getTranslation } from '#/localization/translator';
import type { PushMessage } from '#/platform/push';
import { showErrorToast } from '#/services/toast/systemToasts';
import { laterPart } from '#/platform/loading/laterPart';

const InAppNotificationBanner = laterPart(
  async () => (await import('./InAppNotificationBanner')).InAppNotificationBanner,
);

const SHOWN_MS = 5000;

interface Props extends PropsWithChildren {
  /** Sends an answer into the conversation that a notification is about; without it the banner offers no answer. */
  sendReply?: (notification: PushMessage, text: string) => Promise<void>;
}

/** Shows what arrives while the app is in front, one banner at a time. */
export function InAppNotificationProvider({ children, sendReply }: Props) {
  const [notification, setNotification] = useState<PushMessage | null>(null);
  const [showKeyboard, setShowKeyboard] = useState(false);

  const displayNotification = (next: PushMessage) => {
    setShowKeyboard(false);
    setNotification(next);
  };
  const dismissNotification = () => {
    setShowKeyboard(false);
    setNotification(null);
  };
  const replyToMessage = async (text: string) => {
    if (!notification || !sendReply) return;
    try {
      await sendReply(notification, text);
      dismissNotification();
    } catch (error) {
      LoggerService.error('[Notifications] A reply could not be sent', { error });
      showErrorToast(getTranslation('common.errors.tryAgain'));
    }
  };

  useEffect(() => {
    if (!notification || showKeyboard) return;
    const timer = setTimeout(() => setNotification(null), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [notification, showKeyboard]);

  const canReply = !!sendReply && !!notification?.data.chatChannelExternalId;
  return (
    <InAppNotificationContext
      value={{ notification, displayNotification, dismissNotification, showKeyboard, replyToMessage }}
    >
      {notification && (
        <InAppNotificationBanner
          key={notification.id}
          notification={notification}
          onReply={canReply ? () => setShowKeyboard(true) : undefined}
        />
      )}
      {children}
    </InAppNotificationContext>
  );
}
