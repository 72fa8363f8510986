import {
  ChatChannelType,
  GetJoinedChatChannelsDocument,
  JoinedChatChannelSortBy,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { transformChatChannels, type ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';
import { useChatPages, type RowsPage, type RowsPages } from './useChatPages';

interface JoinedChatChannelsPage extends RowsPage<ChatChannel> {
  /** How many channels the page holds. */
  skip: number;
}

export type JoinedChatChannelsPages = RowsPages<JoinedChatChannelsPage>;

interface Input {
  profileId?: number | null;
  chatChannelType: ChatChannelType;
  take?: number;
  sortBy?: JoinedChatChannelSortBy;
  placeholderData?(): JoinedChatChannelsPages | undefined;
}

/** The channels that a profile has joined. */
export function usePaginatedJoinedChatChannels({
  profileId,
  chatChannelType,
  take = DEFAULT_TAKE_LIST,
  sortBy = JoinedChatChannelSortBy.DEFAULT,
  placeholderData,
}: Input) {
  const { data, ...query } = useChatPages<ChatChannel, JoinedChatChannelsPage>({
    queryKey: [InvalidateQueryKeys.GetJoinedChatChannels, { profileId }, { take, chatChannelType, sortBy }],
    take,
    enabled: !!profileId,
    async fetchPage(page) {
      const variables = { profileId: profileId!, chatChannelType, sortBy, ...page };
      const { getJoinedChatChannels } = await obluneFetch(GetJoinedChatChannelsDocument, variables)();
      const channels = transformChatChannels(getJoinedChatChannels.data);
      return { data: channels, total: getJoinedChatChannels.total, skip: channels.length };
    },
    failure: 'Error fetching joined chat channels',
    keepsPreviousData: true,
    placeholderData,
  });
  return { ...query, data: data ?? [] };
}

export const TOP_JOINED_COMMON_CHAT_CHANNELS_TAKE = 3;

/** The artists' rooms that a profile shares with the signed-in one. */
export function useTopJoinedCommonChatChannels(profileId?: number | null) {
  const { data, isLoading } = usePaginatedJoinedChatChannels({
    profileId,
    take: TOP_JOINED_COMMON_CHAT_CHANNELS_TAKE,
    chatChannelType: ChatChannelType.ARTIST,
    sortBy: JoinedChatChannelSortBy.COMMONALITY,
  });
  return { data: data.filter(({ joined }) => joined), isLoading };
}
