import { useEffect, useEffectEvent } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useBusy } from '#/hooks/state/useBusy';
import type { ChatChannel } from '#/platform/chat/types';

const POLL_MS = 5000;

/** Asks again and again until whoever has joined is a member on the chat service, too. */
export function useChannelJoinState(channel: ChatChannel) {
  const isMember = useChannelState(channel, ({ membership }) => !!membership?.user?.id);
  const { isBusy: isChecking, run } = useBusy();

  const refresh = () =>
    channel
      .watch()
      .catch((error) =>
        LoggerService.warn('[GetStream] Re-fetch while joining failed', { error, channelId: channel.cid }),
      );
  const poll = useEffectEvent(() => void refresh());
  useEffect(() => {
    if (isMember) return;
    const timer = setInterval(() => poll(), POLL_MS);
    return () => clearInterval(timer);
  }, [isMember]);

  return { isMember, isChecking, recheck: () => run(refresh) };
}
