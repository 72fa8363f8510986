import type { ChatChannel } from '#/platform/chat/types';
import { useChannelState } from './useChannelState';
import { useChatAuth } from './useChatAuth';

/** The other person of a conversation between two, as a member of it. */
export function useChatPartner(channel: ChatChannel | null) {
  const { externalId } = useChatAuth();
  const partner = useChannelState(channel, ({ members }) =>
    Object.values(members).find(({ user, user_id }) => user && user_id !== externalId),
  );
  return partner ?? undefined;
}
