import { useGetChatChannelQuery, type GetChatChannelQuery } from '#/api/oblune/graphql/generated';
import { transformCommunityChatChannelDetailToCommunityChatChannel } from '#/transformers/chat-channel/communityChatChannel';

interface Input {
  chatChannelExternalId: string;
  queryOptions?: { gcTime?: number; staleTime?: number };
}

const select = ({ getChatChannel }: GetChatChannelQuery) =>
  transformCommunityChatChannelDetailToCommunityChatChannel(getChatChannel);

/** A community channel with what the backend knows about it. */
export const useGetCommunityChatChannel = ({ chatChannelExternalId, queryOptions }: Input) =>
  useGetChatChannelQuery(
    { chatChannelExternalId },
    { select, enabled: !!chatChannelExternalId, ...queryOptions },
  );
