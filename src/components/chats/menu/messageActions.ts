import type { ChatChannel, ChatMessage } from '#/platform/chat/types';
import { copyText } from '#/platform/clipboard';
import type { MessageComposer } from '#/services/chats/composer/createMessageComposer';
import type { MessageAction } from '#/states/Chat/messageMenuAtoms';
import { getMessageText } from '#/transformers/chat-channel/messageText';

type ReadyAction = 'banUser' | 'quotedReply' | 'copyMessage' | 'deleteMessage' | 'retry';

export interface MessageActionsParameters extends Record<ReadyAction, MessageAction> {
  /** The message failed to send. */
  error?: boolean;
  isMyMessage: boolean;
  ownCapabilities: readonly string[];
  message: ChatMessage;
}

/** The actions of a message's menu, in order. */
export function availableMessageActions({
  error,
  isMyMessage,
  ownCapabilities,
  ...ready
}: MessageActionsParameters): MessageAction[] {
  // There is nothing to unsend, but it can go.
  if (error)
    return [ready.copyMessage, ready.retry, { ...ready.deleteMessage, actionType: 'discardMessage' }];
  const can = (capability: string) => ownCapabilities.includes(capability);
  return [
    !isMyMessage && can('ban-channel-members') && ready.banUser,
    can('send-reply') && ready.quotedReply,
    ready.copyMessage,
    can(isMyMessage ? 'delete-own-message' : 'delete-any-message') && ready.deleteMessage,
  ].filter((action) => !!action);
}

/** What the actions do. `onFailure` is called when the service refuses one. */
export function createReadyActions(
  channel: ChatChannel,
  composer: MessageComposer,
  message: ChatMessage,
  onFailure: (error: unknown) => void,
): Record<ReadyAction, MessageAction> {
  const ready = (actionType: ReadyAction, act: () => unknown) => ({
    actionType,
    action: () => void Promise.resolve(act()).catch(onFailure),
  });
  return {
    // Whoever offers this asks first, and tells what has come of it.
    banUser: {
      actionType: 'banUser',
      action: () => message.user && channel.banUser(message.user.id),
    },
    quotedReply: ready('quotedReply', () => composer.quote(message)),
    copyMessage: ready('copyMessage', () =>
      copyText(getMessageText(message) || (message.attachments[0]?.image_url ?? '')),
    ),
    deleteMessage: ready('deleteMessage', () => channel.deleteMessage(message.id)),
    // The outcome shows in the list of messages.
    retry: ready('retry', () => channel.retryMessage(message.id).catch(() => undefined)),
  };
}
