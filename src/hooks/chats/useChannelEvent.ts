import { useEffect, useEffectEvent } from 'react';

import type { ChatChannel, ChatEvent } from '#/platform/chat/types';

/** Listens to a channel's events while the component is mounted. The list of types must not change. */
export function useChannelEvent(
  channel: ChatChannel | null | undefined,
  types: string | readonly string[],
  handler: (event: ChatEvent) => void,
) {
  const handle = useEffectEvent(handler);
  useEffect(() => {
    if (!channel) return;
    const { unsubscribe } = channel.on(types, (event) => handle(event));
    return unsubscribe;
  }, [channel, types]);
}
