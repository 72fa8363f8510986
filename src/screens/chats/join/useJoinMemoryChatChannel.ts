import { useGetMemoryChatChannelQuery, type GetMemoryChatChannelQuery } from '#/api/oblune/graphql/generated';
import { useJoinChatChannel } from '#/hooks/chats/useJoinChatChannel';
import { transformChatChannel } from '#/transformers/chat-channel/chatChannel';

const GetMemoryChatroomQueryMapper = ({ getMemoryChatChannel }: GetMemoryChatChannelQuery) =>
  transformChatChannel(getMemoryChatChannel);

interface Input {
  chatChannelExternalId: string;
  /** The person belongs to the room now. */
  onSuccess(): void;
}

/** An artist's room, and the way into it. */
export function useJoinMemoryChatChannel({ chatChannelExternalId, onSuccess }: Input) {
  const room = useGetMemoryChatChannelQuery(
    { chatChannelId: chatChannelExternalId },
    { select: GetMemoryChatroomQueryMapper, enabled: !!chatChannelExternalId },
  );
  const { joinChatChannel, isJoining } = useJoinChatChannel();
  const joinChatRoom = async () => {
    if (await joinChatChannel({ chatChannel: room.data })) onSuccess();
  };
  return { room, chatChannel: room.data, joinChatRoom, isLoading: isJoining, isGetting: !room.data };
}
