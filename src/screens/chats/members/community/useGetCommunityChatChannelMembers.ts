import {
  GetCommunityChatChannelMembersDocument,
  type GetCommunityChatChannelMembersQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useChatPages } from '#/hooks/chats/useChatPages';
import { DEFAULT_TAKE_LIST, transformPaginatedData } from '#/transformers/paging/paging';
import { transformPublicProfile } from '#/transformers/profile/transformProfile';
import type { PublicProfile } from '#/transformers/profile/types';

export interface CommunityChatChannelMember {
  /** As the backend sends it. */
  channelRole: string | null;
  joinedAt: string;
  profile: PublicProfile;
}

const mapCommunityChatChannelMembers = ({
  getCommunityChatChannelMembers,
}: GetCommunityChatChannelMembersQuery) =>
  transformPaginatedData(
    getCommunityChatChannelMembers,
    ({ channelRole, joinedAt, profile }): CommunityChatChannelMember => ({
      channelRole: channelRole ?? null,
      joinedAt,
      profile: transformPublicProfile(profile),
    }),
  );

export const useGetCommunityChatChannelMembers = (chatChannelExternalId: string) =>
  useChatPages<CommunityChatChannelMember>({
    queryKey: [
      InvalidateQueryKeys.GetCommunityChatChannelMembers,
      { chatChannelExternalId, take: DEFAULT_TAKE_LIST },
    ],
    take: DEFAULT_TAKE_LIST,
    // A page may leave somebody out, so that only an empty one is the last.
    getNextSkip: (lastPage, pages) => (lastPage.length > 0 ? pages.flat().length : undefined),
    async fetchPage(page) {
      const variables = { chatChannelExternalId, ...page };
      return mapCommunityChatChannelMembers(
        await obluneFetch(GetCommunityChatChannelMembersDocument, variables)(),
      );
    },
    failure: 'Error fetching community chat channel members',
  });
