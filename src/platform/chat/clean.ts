import type { ChannelRecord } from './protocol';
import type { ChatAttachment, ChatMessage } from './types';

const objectsOf = <Value extends object>(list: unknown): Value[] =>
  Array.isArray(list) ? list.filter((value) => typeof value === 'object' && value !== null) : [];

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

const cleanAttachment = (attachment: ChatAttachment): ChatAttachment => ({
  ...attachment,
  type: textOf(attachment.type) ?? '',
  image_url: textOf(attachment.image_url),
  thumb_url: textOf(attachment.thumb_url),
});

/** Any client can write messages, so what the screens rely on is seen to where a message arrives. */
export const cleanMessage = (message: ChatMessage): ChatMessage => ({
  ...message,
  text: textOf(message.text) ?? '',
  attachments: objectsOf<ChatAttachment>(message.attachments).map(cleanAttachment),
  mentioned_users: objectsOf(message.mentioned_users),
  reaction_groups: message.reaction_groups ?? {},
  own_reactions: objectsOf(message.own_reactions),
  quoted_message: message.quoted_message ? cleanMessage(message.quoted_message) : undefined,
});

export const cleanRecord = (record: ChannelRecord): ChannelRecord => ({
  ...record,
  data: record.data ?? {},
  messages: objectsOf<ChatMessage>(record.messages).map(cleanMessage),
  members: objectsOf(record.members),
});
