import {
  ChatroomMemberRequestStatus,
  GetChatChannelJoinRequestsDocument,
  type GetChatChannelJoinRequestsQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useChatPages } from '#/hooks/chats/useChatPages';
import { DEFAULT_TAKE_LIST, transformPaginatedData } from '#/transformers/paging/paging';
import { transformPublicProfile } from '#/transformers/profile/transformProfile';
import type { PublicProfile } from '#/transformers/profile/types';

export interface ChatChannelJoinRequest {
  chatChannelId: number;
  createdAt: string;
  /** Who would like to join. */
  profile: PublicProfile;
  status: ChatroomMemberRequestStatus;
}

const mapChatChannelJoinRequests = ({ getChatChannelJoinRequests }: GetChatChannelJoinRequestsQuery) =>
  transformPaginatedData(
    getChatChannelJoinRequests,
    ({ chatChannelId, createdAt, profile, status }): ChatChannelJoinRequest => ({
      chatChannelId,
      createdAt,
      profile: transformPublicProfile(profile),
      status,
    }),
  );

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
  useChatPages<ChatChannelJoinRequest>({
    queryKey: [InvalidateQueryKeys.GetChatChannelJoinRequests, { chatChannelId, take, status }],
    take,
    enabled: enabled && !!chatChannelId,
    async fetchPage(page) {
      const variables = { chatChannelId: chatChannelId!, status, ...page };
      return mapChatChannelJoinRequests(await obluneFetch(GetChatChannelJoinRequestsDocument, variables)());
    },
    failure: 'Error fetching chat channel join requests',
  });
