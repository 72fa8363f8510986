import { useEffect, useState, type PropsWithChildren } from 'react';

import { InAppNotificationContext } from '#/hooks/notifications/useInAppNotification';
import { useUserId } from '#/hooks/user/useUser';
import type { PushMessage } from '#/platform/push';
import { reportFailure } from '#/services/toast/reportFailure';
import { laterPart } from '#/platform/loading/laterPart';

const InAppNotificationBanner = laterPart(
  async () => (await import('./InAppNotificationBanner')).InAppNotificationBanner,
);

const SHOWN_MS = 5000;

interface Props extends PropsWithChildren {
  /** Sends an answer into the conversation that a notification is about; without it the banner offers no answer. */
  sendReply?: (notification: PushMessage, text: string) => Promise<void>;
}

interface Banner {
  notification: PushMessage;
  isReplying: boolean;
}

/** Shows what arrives while the app is in front, one banner at a time. */
export function InAppNotificationProvider({ children, sendReply }: Props) {
  const [banner, setBanner] = useState<Banner | null>(null);
  const { notification = null, isReplying = false } = banner ?? {};

  /** The next message must not discard what is being typed. */
  const displayNotification = (next: PushMessage) =>
    setBanner((shown) => (shown?.isReplying ? shown : { notification: next, isReplying: false }));
  const dismissNotification = () => setBanner(null);

  const replyToMessage = async (text: string) => {
    if (!notification || !sendReply) return;
    try {
      await sendReply(notification, text);
      // Another banner may have taken its place.
      setBanner((shown) => (shown?.notification === notification ? null : shown));
    } catch (error) {
      reportFailure('[Notifications] A reply could not be sent', { error });
    }
  };

  const userId = useUserId();
  // Messages to one user are not for the next.
  useEffect(() => () => setBanner(null), [userId]);

  useEffect(() => {
    if (!banner || banner.isReplying) return;
    const timer = setTimeout(() => setBanner(null), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [banner]);

  const canReply = !!sendReply && !!notification?.data.chatChannelExternalId;
  return (
    <InAppNotificationContext
      value={{
        notification,
        displayNotification,
        dismissNotification,
        showKeyboard: isReplying,
        replyToMessage,
      }}
    >
      {notification && (
        <InAppNotificationBanner
          key={notification.id}
          notification={notification}
          onReply={canReply ? () => setBanner({ notification, isReplying: true }) : undefined}
        />
      )}
      {children}
    </InAppNotificationContext>
  );
}
