import { getTranslation } from '#/localization/translator';
import type { ChatMessage } from '#/platform/chat/types';
import { transformSystemMessageData } from '#/transformers/chat-channel/chatMessageData';
import { formatGetStreamHandle } from '#/transformers/chat-channel/chatUserNames';
import { getMessageText } from '#/transformers/chat-channel/messageText';
import { formatHandle } from '#/transformers/formatting/names';

const shared = (name: string) => getTranslation('messages.preview.shared', { name });
const reactedTo = (name: string) => getTranslation('messages.preview.reactedTo', { name });

/** What the product itself has posted, where there is no room for its card. */
function describeNotice(message: ChatMessage) {
  const data = transformSystemMessageData(message);
  switch (data?.type) {
    case 'ChatRoomCreated':
      return getTranslation('channel.systemMessages.chatCreated');
    case 'MemberMessageFailed':
      return getTranslation('channel.systemMessages.userJoined', { handle: data.senderHandle });
    case 'ItemCollected':
      return getTranslation('messages.preview.collected', {
        handle: formatHandle(data.profileHandle),
        name: data.itemName,
      });
    case 'PromptLiked':
      return reactedTo(data.promptText);
    case 'PersonalStatusReplied':
      return reactedTo(data.status.text);
    case 'StoryReplied':
      return reactedTo(data.trackTitle);
    case 'SharedItem':
      return shared(data.itemName);
    case 'SharedChatRoom':
      return shared(data.channelName);
    case 'SharedFeedPost':
      return getTranslation('messages.preview.sharedPost', { handle: formatHandle(data.handle) });
    case 'SharedProfile':
    case 'SharedArtist':
      return shared(data.name || formatHandle(data.handle));
    default:
      return '';
  }
}

/** What a message says, or what it shows if it has no words. */
export const summariseMessage = (message: ChatMessage) =>
  getMessageText(message) || (message.type === 'system' ? describeNotice(message) : '');

/** A message as a screen reader says it. */
export function describeMessage(message: ChatMessage) {
  const { user, attachments, status } = message;
  const photos = attachments.length > 0 && getTranslation('labels.photoCount', { count: attachments.length });
  const failure = status === 'failed' && getTranslation('chat.message.notSent');
  return [formatGetStreamHandle(user, false), photos, summariseMessage(message), failure]
    .filter(Boolean)
    .join(', ');
}
