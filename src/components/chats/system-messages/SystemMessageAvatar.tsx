import { useQuery } from '@tanstack/react-query';
import type { StyleProp, ViewStyle } from 'react-native';

import { useConversation } from '#/components/chats/ConversationContext';
import { ChannelMessageAvatar } from '#/components/chats/message/ChannelMessageAvatar';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useChannelState } from '#/hooks/chats/useChannelState';
import type { ChatUser } from '#/platform/chat/types';

/** A member of the open conversation, also one who hasn't been loaded with it. */
function useGetChannelMember(streamUserId?: string | null) {
  const { channel } = useConversation();
  const known = useChannelState(channel, ({ members }) => members[streamUserId ?? '']);
  const { data } = useQuery({
    queryKey: [InvalidateQueryKeys.GetChannelMember, { channelCid: channel.cid, streamUserId }],
    queryFn: async () => {
      const [member] = await channel.queryMembers({ user_id: streamUserId }, undefined, { limit: 1 });
      return member ?? null;
    },
    enabled: !!streamUserId && !known?.user,
    staleTime: Infinity,
  });
  if (!streamUserId) return null;
  return known?.user ? known : (data ?? null);
}

interface Props {
  streamUserId?: string | null;
  /** Stands in while the sender isn't known as a member. */
  fallback?: Partial<ChatUser>;
  style?: StyleProp<ViewStyle>;
}

/** Who shared the card beside it. */
export function SystemMessageAvatar({ streamUserId, fallback, style }: Props) {
  const user = useGetChannelMember(streamUserId)?.user;
  return <ChannelMessageAvatar user={{ id: streamUserId ?? '', ...fallback, ...user }} style={style} />;
}
