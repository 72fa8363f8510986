import { DirectMessageResponseDecision } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { getTranslation } from '#/localization/translator';
import { REFUSED_MESSAGE } from '#/platform/chat/Channel';
import { ChatError } from '#/platform/chat/createSession';
import type { ChatChannel } from '#/platform/chat/types';
import { findOwnChannel } from '#/navigation/openChatChannel';
import { draftOf } from '#/services/changes/draftOf';
import { waitingRoom } from '#/services/chats/waitingRoom';
import { showErrorToast, showSuccessToast } from '#/services/toast/systemToasts';
import { ChatExternalIdAtom } from '#/states/Chat/chatAtoms';
import { answerWithin } from '#/utils/answerWithin';
import { useReplyPrivateChatChannelInvite } from './useReplyPrivateChatChannelInvite';

export interface SafeMessage {
  message: string;
  /** Picked from a list instead of written. */
  isQuickMessage: boolean;
  /** Where the message started. */
  sourceScreen: string;
  /** Under which its text has been kept until now. */
  draft?: string;
  /** The conversation sends it by itself from now on, in turn and also after a restart. */
  onKept?(): void;
}

/**
 * "waiting": the conversation sends it as soon as it can, and the person knows. "refused": they know why it wasn't sent.
 * Perhaps they have to verify themselves first.
 */
type SendOutcome = 'sent' | 'waiting' | 'refused' | 'failed' | 'noChannel';

/** As long as any request has. */
const PATIENCE_MS = 10_000;

/** Whether the conversation sends it by itself. Before that, the person may be asked about its words. */
const isWaiting = (channel: ChatChannel, text: string) =>
  waitingRoom
    .read(AppAtomStore.get(ChatExternalIdAtom))
    .flatMap(({ cid, written }) => (cid === channel.cid && written ? written.message : []))
    .some((message) => message.status === 'sending' && message.text === text);

/** Writes into a conversation without opening it. Never rejects. */
export function useSendChatChannelMessageSafe() {
  const { replyInvite } = useReplyPrivateChatChannelInvite();

  return async ({
    chatChannelExternalId,
    message,
    isQuickMessage,
    sourceScreen,
    draft,
    onKept,
  }: SafeMessage & { chatChannelExternalId: string }): Promise<SendOutcome> => {
    let channel: ChatChannel | undefined;
    try {
      channel = await answerWithin(PATIENCE_MS, findOwnChannel(chatChannelExternalId));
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
      if (draft) draftOf(draft).handOver(message);
      onKept?.();
      const sent = sending.then(() => true);
      while (!(await answerWithin(PATIENCE_MS, sent))) {
        if (!isWaiting(channel, message)) continue;
        showSuccessToast(getTranslation('chat.message.waitsInChat'));
        return 'waiting';
      }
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
