import { ChannelMessageInput } from '#/components/chats/composer/ChannelMessageInput';
import { useConversation } from '#/components/chats/ConversationContext';
import { selectCanSendMessage, useChannelState } from '#/hooks/chats/useChannelState';
import { useChatPartner } from '#/hooks/chats/useChatPartner';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { isGone } from '#/transformers/chat-channel/chatUser';
import { ChannelExternalChatWarning } from './ChannelExternalChatWarning';
import { ChannelJoiningIndicator } from './ChannelJoiningIndicator';
import { ChannelMutedNotice } from './ChannelMutedNotice';
import { ChannelPendingInvite } from './ChannelPendingInvite';

/** What stands below the messages: an answer to give, the composer, or why there is none. */
export function ChannelFooter() {
  const { channel } = useConversation();
  const status = useChannelState(channel, ({ membership }) => membership?.status);
  const isPrivate = useChannelState(channel, ({ data }) => data.channel_type === ChannelType.Private);
  const canWrite = useChannelState(channel, selectCanSendMessage);
  const partner = useChatPartner(channel);
  if (status === 'pending') return <ChannelPendingInvite />;
  if (canWrite)
    return (
      <>
        <ChannelExternalChatWarning />
        <ChannelMessageInput />
      </>
    );
  if (isPrivate) return <ChannelMutedNotice isForGood={isGone(partner?.user)} />;
  return status === 'member' ? <ChannelMutedNotice /> : <ChannelJoiningIndicator />;
}
