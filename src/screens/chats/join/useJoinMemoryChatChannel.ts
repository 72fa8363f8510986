import { useGetMemoryChatChannelQuery, type GetMemoryChatChannelQuery } from '#/api/oblune/graphql/generated';
import { useJoinChatChannel } from '#/hooks/chats/useJoinChatChannel';
import { useBusy } from '#/hooks/state/useBusy';
import { reportFailure } from '#/services/toast/reportFailure';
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
  const {
    data: chatChannel,
    isLoading: isGetting,
    refetch,
  } = useGetMemoryChatChannelQuery(
    { chatChannelId: chatChannelExternalId },
    { select: GetMemoryChatroomQueryMapper, enabled: !!chatChannelExternalId },
  );
  const { joinChatChannel } = useJoinChatChannel();
  const { isBusy: isLoading, run } = useBusy();

  /** A room that couldn't be loaded gets another chance. */
  const findRoom = async () => {
    if (chatChannel) return chatChannel;
    const { data, error } = await refetch();
    if (!data) reportFailure('[Chat] A room to join could not be loaded', { error, chatChannelExternalId });
    return data;
  };
  const joinChatRoom = () =>
    run(async () => {
      const room = await findRoom();
      if (room && (await joinChatChannel({ chatChannel: room }))) onSuccess();
    });
  return { chatChannel, joinChatRoom, isLoading, isGetting };
}
