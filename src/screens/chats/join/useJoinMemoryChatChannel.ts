import {
  GetMemoryChatChannelDocument,
  useGetMemoryChatChannelQuery,
  type GetMemoryChatChannelQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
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
  const variables = { chatChannelId: chatChannelExternalId };
  const { data: chatChannel, isLoading: isGetting } = useGetMemoryChatChannelQuery(variables, {
    select: GetMemoryChatroomQueryMapper,
    enabled: !!chatChannelExternalId,
  });
  const { joinChatChannel } = useJoinChatChannel();
  const { isBusy: isLoading, run } = useBusy();

  /** A room that couldn't be loaded gets another chance, now: without a connection the query would wait for one. */
  const findRoom = async () => {
    if (chatChannel) return chatChannel;
    try {
      return GetMemoryChatroomQueryMapper(await obluneFetch(GetMemoryChatChannelDocument, variables)());
    } catch (error) {
      reportFailure('[Chat] A room to join could not be loaded', { error, chatChannelExternalId });
      return undefined;
    }
  };
  const joinChatRoom = () =>
    run(async () => {
      const room = await findRoom();
      if (room && (await joinChatChannel({ chatChannel: room }))) onSuccess();
    });
  return { chatChannel, joinChatRoom, isLoading, isGetting };
}
