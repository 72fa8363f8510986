import { DirectMessageResponseDecision } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { getTranslation } from '#/localization/translator';
import { REFUSED_MESSAGE } from '#/platform/chat/Channel';
import { ChatError } from '#/platform/chat/createSession';
import type { ChatChannel } from '#/platform/chat/types';
import { findOwnChannel } from '#/navigation/openChatChannel';
import { drop } from '#/services/changes/kept';
import { showErrorToast } from '#/services/toast/systemToasts';
import { useReplyPrivateChatChannelInvite } from './useReplyPrivateChatChannelInvite';

export interface SafeMessage {
  message: string;
  /** Picked from a list instead of written. */
  isQuickMessage: boolean;
  /** Where the message started. */
  sourceScreen: string;
  /** Under which its text has been kept until now. */
  draft?: string;
}

/** "refused": the person knows why it wasn't sent. Perhaps they have to verify themselves first. */
type SendOutcome = 'sent' | 'refused' | 'failed' | 'noChannel';

/** Writes into a conversation without opening it. Never rejects. */
export function useSendChatChannelMessageSafe() {
  const { replyInvite } = useReplyPrivateChatChannelInvite();

  return async ({
    chatChannelExternalId,
    message,
    isQuickMessage,
    sourceScreen,
    draft,
  }: SafeMessage & { chatChannelExternalId: string }): Promise<SendOutcome> => {
    let channel: ChatChannel | undefined;
    try {
      channel = await findOwnChannel(chatChannelExternalId);
      if (!channel) {
        LoggerService.warn(`Unable to send message to non-existing chat channel ${chatChannelExternalId}`);
        return 'noChannel';
      }
      if (!channel.initialized) await channel.watch();
      if (channel.state.membership?.status === 'pending') {
        await replyInvite({ channel, decision: DirectMessageResponseDecision.Accept, failure: null });
        LoggerService.debug('Accepted private channel invite before sending message', {
          chatChannelExternalId,
          isQuickMessage,
          sourceScreen,
        });
      }
      const failed = channel.state.messages.find(
        ({ status, text }) => status === 'failed' && text === message,
      );
      const sending = failed
        ? channel.retryMessage(failed.id)
        : channel.sendMessage({
            text: message,
            is_quick_message: isQuickMessage,
            source_screen: sourceScreen,
          });
      // The conversation keeps it now, and sends it after a restart: from its form, it would go out twice.
      if (draft) drop({ kind: 'draft', id: draft });
      await sending;
      LoggerService.info('Sent message to existing chat channel', { chatChannelExternalId });
      return 'sent';
    } catch (error) {
      LoggerService.error('Failed to send message to chat channel', { chatChannelExternalId, error });
      if (error === REFUSED_MESSAGE) return 'refused';
      if (error instanceof ChatError && error.code.startsWith('RECIPIENT_')) {
        showErrorToast(getTranslation('channel.sendDisallowed.muted'));
        return 'refused';
      }
      return channel ? 'failed' : 'noChannel';
    }
  };
}
