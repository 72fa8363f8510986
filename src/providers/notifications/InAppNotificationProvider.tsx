import { useEffect, useState, type PropsWithChildren } from 'react';

import { useSendChatChannelMessageSafe } from '#/hooks/chats/useSendChatChannelMessageSafe';
import { InAppNotificationContext } from '#/hooks/notifications/useInAppNotification';
import { useUserId } from '#/hooks/user/useUser';
import type { PushMessage } from '#/platform/push';
import { chatOfMessage } from '#/services/notifications/chatOfMessage';
import { reportFailure } from '#/services/toast/reportFailure';
import { laterPart } from '#/platform/loading/laterPart';

const InAppNotificationBanner = laterPart(() => import('./InAppNotificationBanner'));

const SHOWN_MS = 5000;

interface Banner {
  notification: PushMessage;
  isReplying: boolean;
}

/** Shows what arrives while the app is in front, one banner at a time. */
export function InAppNotificationProvider({ children }: PropsWithChildren) {
  const [banner, setBanner] = useState<Banner | null>(null);
  const { notification = null, isReplying = false } = banner ?? {};

  /** The next message must not discard what is being typed. */
  const displayNotification = (next: PushMessage) =>
    setBanner((shown) => (shown?.isReplying ? shown : { notification: next, isReplying: false }));
  const dismissNotification = () => setBanner(null);

  const send = useSendChatChannelMessageSafe();
  const chatChannelExternalId = notification && chatOfMessage(notification);
  const replyToMessage = async (message: string) => {
    if (!chatChannelExternalId) return;
    const outcome = await send({
      chatChannelExternalId,
      message,
      isQuickMessage: false,
      sourceScreen: 'in_app_notification',
    });
    if (outcome === 'failed' || outcome === 'noChannel') {
      const error = new Error(`The reply ended as "${outcome}"`);
      return reportFailure('[Notifications] A reply could not be sent', { error });
    }
    // Another banner may have taken its place.
    setBanner((shown) => (shown?.notification === notification ? null : shown));
  };

  const userId = useUserId();
  // Messages to one user are not for the next.
  useEffect(() => () => setBanner(null), [userId]);

  useEffect(() => {
    if (!banner || banner.isReplying) return;
    const timer = setTimeout(() => setBanner(null), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [banner]);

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
          onReply={chatChannelExternalId ? () => setBanner({ notification, isReplying: true }) : undefined}
        />
      )}
      {children}
    </InAppNotificationContext>
  );
}
