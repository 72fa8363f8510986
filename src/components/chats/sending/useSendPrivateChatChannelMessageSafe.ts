import { useRef, useState } from 'react';

import {
  SendDirectMessageRequestDocument,
  SendPrivateChatChannelPromptMessageDocument,
  SendStatusDmRequestDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { useSendChatChannelMessageSafe, type SafeMessage } from '#/hooks/chats/useSendChatChannelMessageSafe';
import { useSendOnce } from '#/hooks/query/useSendOnce';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { ChatAnalytics } from '#/services/chats/chatAnalytics';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { useGeneratePrivateChatChannelId, useHandleChatChannelError } from '../useHandleChatChannelError';

interface Outcome {
  /** The conversation holds the message. */
  onResolved?(channel: { chatChannelExternalId: string }): void;
  /** It wasn't sent and the person hasn't been told why. */
  onFailure?(error: unknown): void;
  /** It has ended, in whatever way. */
  onComplete?(): void;
}

type Receiver = { receiverProfileId: number };

/** Reports whatever went wrong, by the chat's own toast or the caller's. */
function useReportFailure() {
  const handleError = useHandleChatChannelError();
  return (error: unknown, context: string, onFailure?: (error: unknown) => void) => {
    try {
      handleError(error, context, onFailure);
    } catch {
      onFailure?.(error);
    }
  };
}

/** Sends the first message to a profile, which creates the conversation. Resolves to whether it was sent. */
export function useSendPrivateChatChannelRequest() {
  const profileId = useActiveProfileId();
  const report = useReportFailure();
  const sendOnce = useSendOnce();

  return async ({
    receiverProfileId,
    message,
    isQuickMessage,
    sourceScreen,
    onResolved,
    onFailure,
  }: Receiver & SafeMessage & Omit<Outcome, 'onComplete'>): Promise<boolean> => {
    let channelId: string;
    try {
      const input = { profileId: profileId!, recipientProfileId: receiverProfileId, message };
      const answer = await sendOnce(input, (requestId) =>
        obluneFetch(SendDirectMessageRequestDocument, { input }, { requestId })(),
      );
      ({ channelId } = answer.sendDirectMessageRequest);
    } catch (error) {
      report(error, 'SendPrivateChatChannelRequest', onFailure);
      return false;
    }
    ChatAnalytics.trackChatMessageSent({
      type: ChannelType.Private,
      channelId,
      receiverProfileId,
      isOriginalRequest: true,
      isQuickMessage,
      sourceScreen,
    });
    LoggerService.info('Sent private chat channel message requests', { receiverProfileId, channelId });
    onResolved?.({ chatChannelExternalId: channelId });
    return true;
  };
}

/**
 * Writes to a profile without opening the conversation, whether there is one or not. Resolves to whether the message
 * was sent, and never rejects.
 */
export function useSendPrivateChatChannelMessageSafe() {
  const resolveChannelId = useGeneratePrivateChatChannelId();
  const sendToChannel = useSendChatChannelMessageSafe();
  const sendRequest = useSendPrivateChatChannelRequest();
  const lastFailure = useRef<string>(undefined);

  return async ({ onComplete, ...input }: Receiver & SafeMessage & Outcome): Promise<boolean> => {
    const { receiverProfileId, onResolved, onFailure, ...message } = input;
    const attempt = JSON.stringify([receiverProfileId, message]);
    const request = async () => {
      const isSent = await sendRequest(input);
      lastFailure.current = isSent ? undefined : attempt;
      return isSent;
    };
    // If only the answer was lost, there is a conversation by now, and it holds the message.
    if (lastFailure.current === attempt) {
      const isSent = await request();
      onComplete?.();
      return isSent;
    }
    const context = {
      recipientProfileId: receiverProfileId,
      isQuickMessage: message.isQuickMessage,
      sourceScreen: message.sourceScreen,
    };
    const deliver = async (chatChannelExternalId: string) => {
      const outcome = await sendToChannel({ ...message, chatChannelExternalId });
      if (outcome === 'noChannel') {
        const isSent = await request();
        LoggerService.info('Private chat channel message required chat channel creation', context);
        return isSent;
      }
      if (outcome === 'sent') {
        LoggerService.info('Private chat channel message sent', context);
        onResolved?.({ chatChannelExternalId });
      }
      if (outcome === 'failed') onFailure?.(new Error('The message could not be sent'));
      return outcome === 'sent';
    };

    let delivery: Promise<boolean> | undefined;
    try {
      await resolveChannelId({
        receiverProfileId,
        onFailure,
        onResolved: ({ chatChannelExternalId }) => void (delivery = deliver(chatChannelExternalId)),
      });
    } catch (error) {
      onFailure?.(error);
    }
    const isSent = (await delivery) ?? false;
    onComplete?.();
    return isSent;
  };
}

type Reaction = Receiver & Outcome;

function useSendReaction() {
  const report = useReportFailure();
  return async (
    send: () => Promise<{ channelId: string }>,
    { onResolved, onFailure, onComplete }: Outcome,
    record: { sent: string; context: string; input: { profileId: number; recipientProfileId: number } },
  ) => {
    let isSent = false;
    try {
      const { channelId } = await send();
      isSent = true;
      LoggerService.info(record.sent, record.input);
      onResolved?.({ chatChannelExternalId: channelId });
    } catch (error) {
      report(error, record.context, onFailure);
    }
    onComplete?.();
    return isSent;
  };
}

/** Answers a profile's status. */
export function useSendPrivateChatChannelProfileStatusReactionMessage() {
  const profileId = useActiveProfileId()!;
  const sendReaction = useSendReaction();
  const sendOnce = useSendOnce();

  return ({ receiverProfileId: recipientProfileId, message, ...outcome }: Reaction & { message: string }) => {
    const input = { profileId, recipientProfileId };
    const send = async () => {
      const variables = { input: { ...input, message } };
      const answer = await sendOnce(variables, (requestId) =>
        obluneFetch(SendStatusDmRequestDocument, variables, { requestId })(),
      );
      return answer.sendDirectMessageRequestWithStatus;
    };
    return sendReaction(send, outcome, {
      sent: 'Sent private chat channel status reaction message',
      context: 'SendPrivateChatChannelProfileStatusReactionMessage',
      input,
    });
  };
}

/** Likes a prompt on somebody's profile. */
export function useSendPrivateChatChannelProfilePromptReactionMessage() {
  const profileId = useActiveProfileId()!;
  const sendReaction = useSendReaction();
  const sendOnce = useSendOnce();
  const [isLoading, setIsLoading] = useState(false);

  const sendPrivateChatChannelProfilePromptReactionMessage = async ({
    receiverProfileId: recipientProfileId,
    profilePromptId,
    ...outcome
  }: Reaction & { profilePromptId: number }) => {
    const input = { profileId, recipientProfileId, profilePromptId };
    const send = async () => {
      const answer = await sendOnce(input, (requestId) =>
        obluneFetch(SendPrivateChatChannelPromptMessageDocument, { input }, { requestId })(),
      );
      return answer.sendPrivateChatChannelPromptMessage;
    };
    setIsLoading(true);
    const isSent = await sendReaction(send, outcome, {
      sent: 'Sent private chat channel prompt reaction',
      context: 'SendPrivateChatChannelProfilePromptReactionMessage',
      input,
    });
    setIsLoading(false);
    return isSent;
  };
  return { sendPrivateChatChannelProfilePromptReactionMessage, isLoading };
}
