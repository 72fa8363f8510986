import {
  GetPrivateChatChannelIdDocument,
  SendDirectMessageRequestDocument,
  SendPrivateChatChannelPromptMessageDocument,
  SendStatusDmRequestDocument,
} from '#/api/oblune/graphql/generated';
import { isAnswer } from '#/api/oblune/oblune-client/errors';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { useSendChatChannelMessageSafe, type SafeMessage } from '#/hooks/chats/useSendChatChannelMessageSafe';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useChange } from '#/hooks/query/useChange';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { findOwnChannel } from '#/navigation/openChatChannel';
import { rememberPlace } from '#/navigation/rememberPlace';
import { change, operation } from '#/services/changes/change';
import { findUnanswered } from '#/services/changes/tries';
import { ChatAnalytics } from '#/services/chats/chatAnalytics';
import { reportFailure } from '#/services/toast/reportFailure';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import {
  isUnwanted,
  useGeneratePrivateChatChannelId,
  useHandleChatChannelError,
} from '../useHandleChatChannelError';

interface Outcome {
  /** The conversation holds the message. While that one waits to be sent, the person knows. */
  onResolved?(channel: { chatChannelExternalId: string; isWaiting?: boolean }): void;
  /** It wasn't sent and the person hasn't been told why. */
  onFailure?(error: unknown): void;
  /** It has ended, in whatever way. */
  onComplete?(): void;
}

type Receiver = { receiverProfileId: number };

/** Reports whatever went wrong, by the chat's own toast or the caller's. */
function useReport() {
  const handleError = useHandleChatChannelError();
  return (error: unknown, context: string, onFailure?: (error: unknown) => void) => {
    try {
      handleError(error, context, onFailure);
    } catch {
      onFailure?.(error);
    }
  };
}

/** Under which the text of a first message is kept, wherever it is written. */
export const firstMessageDraft = (profileId?: number) => `first message to ${profileId}`;

/** How far the phone's clock may be from the backend's. */
const CLOCKS_DIFFER_MS = 5 * 60_000;

const firstMessage = (
  profileId: number,
  recipientProfileId: number,
  { message, isQuickMessage }: Pick<SafeMessage, 'message' | 'isQuickMessage'>,
) => ({
  of: `message to ${recipientProfileId}`,
  ...operation(SendDirectMessageRequestDocument, { input: { profileId, recipientProfileId, message } }),
  // A greeting leaves what is half written alone.
  draft: isQuickMessage ? undefined : firstMessageDraft(recipientProfileId),
  /** If only the answer was lost, the conversation holds it by now. */
  async findOut({ session }: RequestOptions, since: number) {
    const findId = obluneFetch(
      GetPrivateChatChannelIdDocument,
      { profileId, recipientProfileId },
      { session },
    );
    const { getPrivateChatChannelId } = await findId();
    const channel = await findOwnChannel(getPrivateChatChannelId.channelId);
    await channel?.watch();
    const { messages = [], membership } = channel?.state ?? {};
    const isThere = messages.some(
      ({ user, text, status, created_at }) =>
        user?.id === membership?.user_id &&
        text === message.trim() &&
        status === 'received' &&
        Date.parse(created_at) > since - CLOCKS_DIFFER_MS,
    );
    return isThere ? { sendDirectMessageRequest: getPrivateChatChannelId } : undefined;
  },
  failure: null,
});

/** Sends the first message to a profile, which creates the conversation. Resolves to whether it was sent. */
export function useSendPrivateChatChannelRequest() {
  const profileId = useActiveProfileId();
  const report = useReport();
  const { t } = useLocalization();

  return async ({
    receiverProfileId,
    message,
    isQuickMessage,
    sourceScreen,
    onResolved,
    onFailure,
    onUnwanted,
  }: Receiver & SafeMessage & Omit<Outcome, 'onComplete'> & { onUnwanted?(): void }): Promise<boolean> => {
    let channelId: string;
    const isStillThere = rememberPlace();
    try {
      const first = firstMessage(profileId!, receiverProfileId, { message, isQuickMessage });
      ({ channelId } = (await change({ ...first, isStillThere })).sendDirectMessageRequest);
    } catch (error) {
      if (onUnwanted && isUnwanted(error)) onUnwanted();
      // Elsewhere, nobody would know what has gone wrong.
      else if (!isAnswer(error) && !isStillThere())
        reportFailure('[Chat] A first message has no answer', { error }, t('newMessage.mayNotHaveArrived'));
      else report(error, 'SendPrivateChatChannelRequest', onFailure);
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
  const profileId = useActiveProfileId();

  return async ({ onComplete, ...input }: Receiver & SafeMessage & Outcome): Promise<boolean> => {
    const { receiverProfileId, onResolved, onFailure, ...message } = input;
    const context = {
      recipientProfileId: receiverProfileId,
      isQuickMessage: message.isQuickMessage,
      sourceScreen: message.sourceScreen,
    };
    const first = firstMessage(profileId!, receiverProfileId, message);
    const deliver = async (chatChannelExternalId: string) => {
      const outcome = await sendToChannel({ ...message, chatChannelExternalId, draft: first.draft });
      if (outcome === 'noChannel') {
        const isSent = await sendRequest(input);
        LoggerService.info('Private chat channel message required chat channel creation', context);
        return isSent;
      }
      if (outcome === 'failed') onFailure?.(new Error('The message could not be sent'));
      if (outcome === 'failed' || outcome === 'refused') return false;
      LoggerService.info(`Private chat channel message ${outcome}`, context);
      onResolved?.({ chatChannelExternalId, isWaiting: outcome === 'waiting' });
      return true;
    };

    let delivery: Promise<boolean> | undefined;
    try {
      // If only the answer was lost, there is a conversation by now, and it holds the message.
      if (findUnanswered(first)) delivery = sendRequest(input);
      else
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

/** Answers something that a profile shows. Resolves to whether it was sent, and never rejects. */
function useSendReaction() {
  const report = useReport();
  return async (
    name: string,
    { receiverProfileId, onResolved, onFailure, onComplete }: Reaction,
    send: (recipientProfileId: number) => Promise<{ channelId: string }>,
  ) => {
    let isSent = false;
    try {
      const { channelId } = await send(receiverProfileId);
      isSent = true;
      LoggerService.info(`Sent private chat channel ${name}`, { receiverProfileId });
      onResolved?.({ chatChannelExternalId: channelId });
    } catch (error) {
      report(error, name, onFailure);
    }
    onComplete?.();
    return isSent;
  };
}

export const statusAnswerDraft = (profileId: number) => `answer to the status of ${profileId}`;

/** Answers a profile's status. */
export function useSendPrivateChatChannelProfileStatusReactionMessage() {
  const profileId = useActiveProfileId()!;
  const sendReaction = useSendReaction();

  return ({ message, ...reaction }: Reaction & { message: string }) =>
    sendReaction('status reaction', reaction, async (recipientProfileId) => {
      const answer = await change({
        of: `answer to the status of ${recipientProfileId}`,
        ...operation(SendStatusDmRequestDocument, { input: { profileId, recipientProfileId, message } }),
        draft: statusAnswerDraft(recipientProfileId),
        failure: null,
      });
      return answer.sendDirectMessageRequestWithStatus;
    });
}

/** Likes a prompt on somebody's profile. */
export function useSendPrivateChatChannelProfilePromptReactionMessage() {
  const profileId = useActiveProfileId()!;
  const sendReaction = useSendReaction();
  const [like, isLoading] = useChange((recipientProfileId: number, profilePromptId: number) => ({
    of: `like of prompt ${profilePromptId}`,
    ...operation(SendPrivateChatChannelPromptMessageDocument, {
      input: { profileId, recipientProfileId, profilePromptId },
    }),
    failure: null,
  }));

  const sendPrivateChatChannelProfilePromptReactionMessage = ({
    profilePromptId,
    ...reaction
  }: Reaction & { profilePromptId: number }) =>
    sendReaction(
      'prompt reaction',
      reaction,
      async (id) => (await like(id, profilePromptId)).sendPrivateChatChannelPromptMessage,
    );
  return { sendPrivateChatChannelProfilePromptReactionMessage, isLoading };
}
