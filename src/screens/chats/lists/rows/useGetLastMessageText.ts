import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ChatMessage } from '#/platform/chat/types';

/** What a list shows of a conversation's last message. */
export function useGetLastMessageText(message?: Pick<ChatMessage, 'text' | 'attachments'>) {
  const { t } = useLocalization();
  if (message?.text) return message.text;
  return message?.attachments.length ? t('messages.preview.lastMessageAttachment') : '';
}
