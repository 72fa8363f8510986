import {
  ChatroomMemberRequestStatus,
  GetChatChannelJoinRequestsDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useChatPages } from '#/hooks/chats/useChatPages';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';
import { transformPublicProfile } from '#/transformers/profile/transformProfile';
import type { PublicProfile } from '#/transformers/profile/types';

const status = [ChatroomMemberRequestStatus.PENDING];

interface Input {
  chatChannelId?: number | null;
  enabled?: boolean;
  take?: number;
}

/** Who waits to be let into a channel. */
export const useGetChatChannelJoinRequests = ({
  chatChannelId,
  enabled = true,
  take = DEFAULT_TAKE_LIST,
}: Input) =>
  useChatPages<PublicProfile>({
    queryKey: [InvalidateQueryKeys.GetChatChannelJoinRequests, { chatChannelId, take, status }],
    take,
    enabled: enabled && !!chatChannelId,
    async fetchPage(page) {
      const variables = { chatChannelId: chatChannelId!, status, ...page };
      const answer = await obluneFetch(GetChatChannelJoinRequestsDocument, variables)();
      const { data, total } = answer.getChatChannelJoinRequests;
      return { data: data.map(({ profile }) => transformPublicProfile(profile)), total };
    },
    failure: 'Error fetching chat channel join requests',
  });
