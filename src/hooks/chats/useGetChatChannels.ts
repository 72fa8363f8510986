import { ChatChannelType, GetChatChannelsDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import {
  transformCommunityChatChannelDetailToCommunityChatChannel,
  type CommunityChatChannel,
} from '#/transformers/chat-channel/communityChatChannel';
import { DEFAULT_TAKE_LIST, transformPaginatedData } from '#/transformers/paging/paging';
import { useChatPages } from './useChatPages';

interface Input {
  artistProfileId?: number | null;
  take?: number;
}

/** The community channels around an artist. */
export function useGetChatChannels({ artistProfileId, take = DEFAULT_TAKE_LIST }: Input) {
  return useChatPages<CommunityChatChannel>({
    queryKey: [InvalidateQueryKeys.GetChatChannels, { artistProfileId: artistProfileId ?? 0 }, { take }],
    take,
    enabled: !!artistProfileId,
    async fetchPage(page) {
      const variables = { type: ChatChannelType.COMMUNITY, artistProfileIds: [artistProfileId!], ...page };
      const { getChatChannels } = await obluneFetch(GetChatChannelsDocument, variables)();
      return transformPaginatedData(
        getChatChannels,
        transformCommunityChatChannelDetailToCommunityChatChannel,
      );
    },
    failure: 'Error fetching artist public community channels',
  });
}
