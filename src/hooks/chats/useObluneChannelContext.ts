import type { ChatChannel, ChatMember } from '#/platform/chat/types';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { transformProfileStreamUser } from '#/transformers/chat-channel/chatUser';
import { useChannelState } from './useChannelState';
import { useChatAuth } from './useChatAuth';

/** A member together with who they are. */
const withProfile = (member?: ChatMember | null) =>
  member?.user ? { ...member, ...transformProfileStreamUser(member.user) } : undefined;

/** The signed-in user's own membership of a conversation, and the other person where there are only two. */
export function useObluneChannelContext(channel: ChatChannel) {
  const { externalId } = useChatAuth();
  const me = useChannelState(channel, ({ membership }) => membership);
  const kind = useChannelState(channel, ({ data }) => data.channel_type);
  const channelType =
    kind === ChannelType.Artist || kind === ChannelType.Private ? kind : ChannelType.Unknown;
  const receiver = useChannelState(channel, ({ members }) =>
    channelType === ChannelType.Private
      ? Object.values(members).find(({ user_id, user }) => user && user_id !== externalId)
      : undefined,
  );
  return { me: withProfile(me), receiver: withProfile(receiver), channelType };
}
