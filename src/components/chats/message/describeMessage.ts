import { getTranslation } from '#/localization/translator';
import type { ChatMessage } from '#/platform/chat/types';
import { formatGetStreamHandle } from '#/transformers/chat-channel/chatUserNames';

/** A message as a screen reader says it. */
export function describeMessage({ user, text, attachments, status }: ChatMessage) {
  const photos =
    attachments.length > 1
      ? getTranslation('labels.photoCount', { count: attachments.length })
      : attachments.length && getTranslation('labels.photo');
  const failure = status === 'failed' && getTranslation('chat.message.notSent');
  return [formatGetStreamHandle(user, false), photos, text, failure].filter(Boolean).join(', ');
}
