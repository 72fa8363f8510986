import { useRef, useState } from 'react';

import {
  DirectMessageResponseDecision,
  RespondDirectMessageRequestDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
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
  const isRunning = useRef(false);
  const [isLoading, setIsLoading] = useState(false);

  const replyInvite = async ({ channel, senderProfileId, decision, onComplete }: Reply) => {
    if (isRunning.current || !channel.id) return;
    isRunning.current = true;
    setIsLoading(true);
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
    } finally {
      isRunning.current = false;
      setIsLoading(false);
    }
  };
  return { isLoading, replyInvite };
}
