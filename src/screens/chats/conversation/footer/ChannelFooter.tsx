import { ChannelMessageInput } from '#/components/chats/composer/ChannelMessageInput';
import { useConversation } from '#/components/chats/ConversationContext';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { ChannelExternalChatWarning } from './ChannelExternalChatWarning';
import { ChannelJoiningIndicator } from './ChannelJoiningIndicator';
import { ChannelMutedNotice } from './ChannelMutedNotice';
import { ChannelPendingInvite } from './ChannelPendingInvite';

/** What stands below the messages: an answer to give, the composer, or nothing in a conversation that is over. */
export function ChannelFooter() {
  const { channel } = useConversation();
  const isPending = useChannelState(channel, ({ membership }) => membership?.status === 'pending');
  const isMember = useChannelState(channel, ({ membership }) => membership?.status === 'member');
  const isOver = useChannelState(
    channel,
    ({ data }) => data.channel_type === ChannelType.Private && (data.member_count ?? 0) < 2,
  );
  const canWrite = useChannelState(
    channel,
    ({ data }) => data.own_capabilities?.includes('send-message') ?? false,
  );
  if (isPending) return <ChannelPendingInvite />;
  if (isOver) return null;
  if (!canWrite) return isMember ? <ChannelMutedNotice /> : <ChannelJoiningIndicator />;
  return (
    <>
      <ChannelExternalChatWarning />
      <ChannelMessageInput />
    </>
  );
}
