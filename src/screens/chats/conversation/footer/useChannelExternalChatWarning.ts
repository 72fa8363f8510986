import { useEffect, useEffectEvent } from 'react';

import { useConversation } from '#/components/chats/ConversationContext';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useChatAuth } from '#/hooks/chats/useChatAuth';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { wantsToGoElsewhere } from './wantsToGoElsewhere';
import { useExternalChatWarningsState } from './useExternalChatWarningsState';

/** Watches private conversations until there has been something to warn about. */
export function useChannelExternalChatWarning() {
  const { channel } = useConversation();
  const { externalId } = useChatAuth();
  const { getWarning, markWarned } = useExternalChatWarningsState();
  const messages = useChannelState(channel, (state) => state.messages);
  const isSkipped = channel.data.channel_type !== ChannelType.Private || !!getWarning(channel.id)?.warned;

  const isHit =
    !isSkipped &&
    messages.some(
      ({ user, text, deleted_at }) => !deleted_at && user?.id !== externalId && wantsToGoElsewhere(text),
    );
  const warn = useEffectEvent(() => markWarned(channel.id));
  useEffect(() => {
    if (isHit) warn();
  }, [isHit]);
}
