import { useChannelState } from '#/hooks/chats/useChannelState';
import type { ChatChannel, ChatMessage } from '#/platform/chat/types';

/** What was taken back isn't read or looked at any longer, either. */
export const useIsUnsent = (channel: ChatChannel, message: ChatMessage) =>
  useChannelState(channel, ({ messages }) =>
    messages.some(({ id, deleted_at }) => !!deleted_at && id === message.id),
  );
