import { getTranslation } from '#/localization/translator';
import type { ChatMessage } from '#/platform/chat/types';

/** What a list shows of a conversation's last message. */
export function getLastMessageText(message?: Pick<ChatMessage, 'text' | 'attachments'>) {
  if (message?.text) return message.text;
  return message?.attachments.length ? getTranslation('messages.preview.lastMessageAttachment') : '';
}
