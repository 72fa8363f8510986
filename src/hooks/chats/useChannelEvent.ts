import { useEffect, useEffectEvent } from 'react';

import type { ChatChannel, ChatEvent } from '#/platform/chat/types';

/** Listens to one kind of a channel's events while the component is mounted. */
export function useChannelEvent(
  channel: ChatChannel | null | undefined,
  type: string,
  handler: (event: ChatEvent) => void,
) {
  const handle = useEffectEvent(handler);
  useEffect(() => {
    if (!channel) return;
    const { unsubscribe } = channel.on(type, (event) => handle(event));
    return unsubscribe;
  }, [channel, type]);
}
