import type { ChatChannel, ChatMember } from '#/platform/chat/types';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { transformProfileStreamUser } from '#/transformers/chat-channel/chatUser';
import { useChannelState } from './useChannelState';
import { useChatPartner } from './useChatPartner';

/** A member together with who they are. */
const withProfile = (member?: ChatMember | null) =>
  member?.user ? { ...member, ...transformProfileStreamUser(member.user) } : undefined;

/** The signed-in user's own membership of a conversation, and the other person where there are only two. */
export function useObluneChannelContext(channel: ChatChannel) {
  const partner = useChatPartner(channel);
  const me = useChannelState(channel, ({ membership }) => membership);
  const kind = useChannelState(channel, ({ data }) => data.channel_type);
  const channelType =
    kind === ChannelType.Artist || kind === ChannelType.Private ? kind : ChannelType.Unknown;
  const receiver = channelType === ChannelType.Private ? withProfile(partner) : undefined;
  return { me: withProfile(me), receiver, channelType };
}
