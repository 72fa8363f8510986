import { useEffect, useEffectEvent } from 'react';

import type { ChatChannel, ChatEvent } from '#/platform/chat/types';

/** Hears of a channel's events while the component stands. The list of types has to stay the same. */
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
