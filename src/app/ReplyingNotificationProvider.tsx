import type { PropsWithChildren } from 'react';

import { useSendChatChannelMessageSafe } from '#/hooks/chats/useSendChatChannelMessageSafe';
import type { PushMessage } from '#/platform/push';
import { InAppNotificationProvider } from '#/providers/notifications/InAppNotificationProvider';

/** A message that arrives while the app is in front can be answered right in its banner. */
export function ReplyingNotificationProvider({ children }: PropsWithChildren) {
  const send = useSendChatChannelMessageSafe();
  const sendReply = async ({ data }: PushMessage, message: string) => {
    const outcome = await send({
      chatChannelExternalId: String(data.chatChannelExternalId),
      message,
      isQuickMessage: false,
      sourceScreen: 'in_app_notification',
    });
    if (outcome !== 'sent' && outcome !== 'refused') throw new Error(`The reply ended as "${outcome}"`);
  };
  return <InAppNotificationProvider sendReply={sendReply}>{children}</InAppNotificationProvider>;
}
