import {
  DirectMessageResponseDecision,
  RespondDirectMessageRequestDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { useBusy } from '#/hooks/state/useBusy';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ChatChannel } from '#/platform/chat/types';
import { ChatAnalytics } from '#/services/chats/chatAnalytics';
import { refetchUnreadChatCounts } from '#/services/chats/chatSession';

interface Reply {
  channel: ChatChannel;
  senderProfileId?: number;
  decision: DirectMessageResponseDecision;
  onComplete?(): Promise<void>;
}

/** Answers a request for a conversation. Rejects with the error of whichever step failed. */
export function useReplyPrivateChatChannelInvite() {
  const profileId = useActiveProfileId();
  const { isBusy, run } = useBusy();

  const reply = async ({ channel, senderProfileId, decision, onComplete }: Reply) => {
    const context = { chatChannelExternalId: channel.id, decision, senderProfileId };
    try {
      const input = { decision, profileId: profileId!, chatRoomId: channel.id };
      await obluneFetch(RespondDirectMessageRequestDocument, { input })();
      // Only now, or a failed answer would have let the person in anyway.
      if (decision === DirectMessageResponseDecision.Accept) await channel.acceptInvite();
      if (senderProfileId) ChatAnalytics.trackChatRequestResponse({ senderProfileId, response: decision });
      LoggerService.info('[ReplyPrivateChatChannelInvite] Replied on servers', context);
      void refetchUnreadChatCounts();
      await onComplete?.();
    } catch (error) {
      LoggerService.error('[ReplyPrivateChatChannelInvite] Failed', { ...context, error });
      throw error;
    }
  };
  return {
    isLoading: isBusy,
    async replyInvite(answer: Reply) {
      if (answer.channel.id) await run(() => reply(answer));
    },
  };
}
