import { useEffect, useRef, useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useChannelState } from '#/hooks/chats/useChannelState';
import type { ChatChannel } from '#/platform/chat/types';

const POLL_MS = 5000;

/** Asks again and again until whoever has joined is a member on the chat service, too. */
export function useChannelJoinState(channel: ChatChannel) {
  const isMember = useChannelState(channel, ({ membership }) => !!membership?.user?.id);
  const [isChecking, setIsChecking] = useState(false);
  const running = useRef<Promise<void>>(null);

  const [refresh] = useState(() => () => {
    running.current ??= channel
      .watch()
      .catch((error) =>
        LoggerService.warn('[GetStream] Re-fetch while joining failed', { error, channelId: channel.cid }),
      )
      .finally(() => (running.current = null));
    return running.current;
  });

  useEffect(() => {
    if (isMember) return;
    const timer = setInterval(() => void refresh(), POLL_MS);
    return () => clearInterval(timer);
  }, [isMember, refresh]);

  const recheck = async () => {
    setIsChecking(true);
    await refresh();
    setIsChecking(false);
  };
  return { isMember, isChecking, recheck };
}
