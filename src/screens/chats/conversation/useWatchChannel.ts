import { useEffect, useEffectEvent, useState } from 'react';

import { isRefusal } from '#/api/oblune/oblune-client/errors';
import { LoggerService } from '#/core/logger/LoggerService';
import { useChannelEvent } from '#/hooks/chats/useChannelEvent';
import { selectCanSendMessage, useChannelState } from '#/hooks/chats/useChannelState';
import type { ChatChannel } from '#/platform/chat/types';
import { network } from '#/platform/network';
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

type Outcome = ChatChannel | Error | 'deleted' | null;

/** The channel of a conversation's screen, live while the screen is mounted. */
export function useWatchChannel({ channelId }: { channelId: string }) {
  const [outcome, setOutcome] = useState<Outcome>(() => getLoadedConversation(channelId));
  const [round, setRound] = useState(0);
  const channel = outcome === 'deleted' || outcome instanceof Error ? null : outcome;
  const failure = outcome instanceof Error ? outcome : null;
  const hasError = failure !== null;

  useEffect(() => {
    let isGone = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const attempt = async (count: number) => {
      try {
        const found = await loadConversation(channelId);
        if (!isGone) setOutcome(found);
      } catch (error) {
        if (isGone) return;
        const pause = (!isRefusal(error) && PAUSES_MS[count]) || null;
        report(error, channelId, count, pause);
        if (pause === null) setOutcome(error as Error);
        else timer = setTimeout(() => void attempt(count + 1), pause);
      }
    };
    void attempt(0);
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, [channelId, round]);

  const retry = () => {
    setOutcome(null);
    setRound((last) => last + 1);
  };
  const retryOnReturn = useEffectEvent(() => {
    LoggerService.info('[GetStream] Connection restored, retrying failed channel watch', {
      channelId,
      userId: chat.userId,
    });
    retry();
  });
  useEffect(() => {
    if (!hasError) return;
    const { unsubscribe } = chat.on('connection.changed', ({ online }) => {
      if (online) retryOnReturn();
    });
    // A short gap may pass before the chat's own connection has noticed it.
    const stop = network.subscribe(({ isConnected }) => {
      if (isConnected) retryOnReturn();
    });
    return () => {
      unsubscribe();
      stop();
    };
  }, [hasError]);

  useChannelEvent(channel, 'channel.deleted', () => setOutcome('deleted'));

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
    isDeleted: outcome === 'deleted',
    /** Trying again wouldn't help. */
    isRefused: isRefusal(failure),
    retry,
    /** How it stands, as of whatever else is read, until there is a channel. */
    waiting: { data: undefined, error: failure, errorUpdateCount: round, refetch: retry },
  };
}
