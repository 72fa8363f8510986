import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { isRefusal } from '#/api/oblune/oblune-client/errors';
import { LoggerService } from '#/core/logger/LoggerService';
import { useChannelEvent } from '#/hooks/chats/useChannelEvent';
import { selectCanSendMessage, useChannelState } from '#/hooks/chats/useChannelState';
import { useChatAuth } from '#/hooks/chats/useChatAuth';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { GetStreamClient } from '#/services/chats/GetStreamClient';
import { ConnectionTimeoutError } from '#/services/chats/waitForConnection';
import { getStreamChannelTypeFromChannelId } from '#/transformers/chat-channel/channelKinds';
import { getLoadedConversation, loadConversation } from './loadConversation';

const PAUSES_MS = [1000, 2000, 4000];

const { chat } = GetStreamClient;

function report(error: unknown, channelId: string, attempt: number, nextRetryMs: number | null) {
  const channelType = getStreamChannelTypeFromChannelId(channelId);
  const hasUserId = chat.userId !== null;
  const failureReason =
    error instanceof ConnectionTimeoutError ? 'connection_timeout' : 'channel_watch_error';
  const context = { channelId, channelType, hasUserId, failureReason };
  LoggerService.error('[GetStream] Channel watch failed', {
    ...context,
    error,
    attempt,
    maxRetries: PAUSES_MS.length,
    nextRetryMs,
  });
  if (nextRetryMs !== null) return;
  const attempts = attempt + 1;
  LoggerService.error('[GetStream] Channel watch exhausted all retries', {
    ...context,
    totalAttempts: attempts,
  });
  Analytics.trackEvent(AnalyticsEvent.CHAT_CHANNEL_WATCH_FAILED, {
    channel_id: channelId,
    channel_type: channelType,
    attempts,
    error_message: error instanceof Error ? error.message : String(error),
    has_user_id: hasUserId,
    failure_reason: failureReason,
  });
}

/** The channel of a conversation's screen, live while the screen is mounted. */
export function useWatchChannel({ channelId }: { channelId: string }) {
  const { externalId } = useChatAuth();
  const [isDeleted, setIsDeleted] = useState(false);
  const conversation = useQuery({
    queryKey: ['conversation', { externalId, channelId }],
    queryFn: () => loadConversation(channelId),
    initialData: () => getLoadedConversation(channelId) ?? undefined,
    retry(triedBefore, error) {
      // A new conversation may be on its way to the chat service.
      const pause = PAUSES_MS[triedBefore] ?? null;
      report(error, channelId, triedBefore, pause);
      return pause !== null;
    },
    retryDelay: (triedBefore) => PAUSES_MS[triedBefore]!,
    networkMode: 'always',
    // A short gap may pass before the chat's own connection has noticed it. Loading again what is there would take
    // whoever reads older messages back to the newest.
    refetchOnReconnect: ({ state }) => state.data === undefined,
    // The channel is live and announces its own changes.
    structuralSharing: false,
    gcTime: 0,
  });
  const { isLoadingError: hasError, refetch: retry } = conversation;
  const channel = isDeleted ? null : (conversation.data ?? null);

  useEffect(() => {
    if (!hasError) return;
    return chat.on('connection.changed', ({ online }) => {
      if (!online) return;
      LoggerService.info('[GetStream] Connection restored, retrying failed channel watch', {
        channelId,
        userId: chat.userId,
      });
      void retry();
    }).unsubscribe;
  }, [hasError, channelId, retry]);

  useChannelEvent(channel, 'channel.deleted', () => setIsDeleted(true));

  useEffect(() => {
    if (!channel) return;
    return () => {
      channel.stopWatching().catch((error) => LoggerService.error('Error stop watching channel', { error }));
    };
  }, [channel]);

  const canSendMessage = useChannelState(channel, selectCanSendMessage) ?? false;
  return {
    channel,
    canSendMessage,
    hasError,
    isDeleted,
    /** Trying again wouldn't help. */
    isRefused: isRefusal(conversation.error),
    retry,
    conversation,
  };
}
