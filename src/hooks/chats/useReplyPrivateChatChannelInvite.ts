import {
  DirectMessageResponseDecision,
  RespondDirectMessageRequestDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { useChange } from '#/hooks/query/useChange';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ChatChannel } from '#/platform/chat/types';
import { ChatAnalytics } from '#/services/chats/chatAnalytics';
import { refetchUnreadChatCounts } from '#/services/chats/chatSession';

interface Reply {
  channel: ChatChannel;
  senderProfileId?: number;
  decision: DirectMessageResponseDecision;
  onComplete?(): Promise<void>;
  /** What the person is told of a failure; null when the caller tells them. */
  failure?: string | null;
}

/** Answers a request for a conversation. Rejects with the error of whichever step failed. */
export function useReplyPrivateChatChannelInvite() {
  const profileId = useActiveProfileId();
  const [reply, isLoading] = useChange(({ channel, decision, failure }: Reply) => ({
    of: `request ${channel.id}`,
    input: { decision },
    async send(request: RequestOptions) {
      const input = { decision, profileId: profileId!, chatRoomId: channel.id };
      await obluneFetch(RespondDirectMessageRequestDocument, { input }, request)();
      // Only now, or a failed answer would have let the person in anyway.
      if (decision === DirectMessageResponseDecision.Accept) await channel.acceptInvite();
    },
    isRepeatable: true,
    refresh: () => refetchUnreadChatCounts(),
    failure,
  }));

  return {
    isLoading,
    async replyInvite(answer: Reply) {
      const { channel, senderProfileId, decision, onComplete } = answer;
      if (isLoading || !channel.id) return;
      await reply(answer);
      if (senderProfileId) ChatAnalytics.trackChatRequestResponse({ senderProfileId, response: decision });
      LoggerService.info('[ReplyPrivateChatChannelInvite] Replied on servers', {
        chatChannelExternalId: channel.id,
        decision,
        senderProfileId,
      });
      await onComplete?.();
    },
  };
}
