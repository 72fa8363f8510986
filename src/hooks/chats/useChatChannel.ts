import { useQuery } from '@tanstack/react-query';

import type { ChatChannel } from '#/platform/chat/types';
import { GetStreamClient } from '#/services/chats/GetStreamClient';
import { waitForConnection } from '#/services/chats/waitForConnection';
import { useChatAuth } from './useChatAuth';

async function load(id: string): Promise<ChatChannel> {
  await waitForConnection();
  const channel = GetStreamClient.findChannel(id);
  if (!channel.initialized) await channel.watch({ messages: { limit: 1 } });
  return channel;
}

/** A channel outside an open conversation; loaded unless it is known already. */
export function useChatChannel(channelId: string) {
  const { externalId } = useChatAuth();
  const { data } = useQuery({
    queryKey: ['chat-channel', { externalId, channelId }],
    queryFn: () => load(channelId),
    // The channel is live and announces its own changes.
    structuralSharing: false,
    gcTime: 0,
  });
  return data ?? null;
}
