import { useQuery } from '@tanstack/react-query';

import { LoggerService } from '#/core/logger/LoggerService';
import { GetStreamClient } from '#/services/chats/GetStreamClient';
import { waitForConnection } from '#/services/chats/waitForConnection';

const SHOWN_MEMBERS = 2;

async function getMembers(id: string) {
  try {
    await waitForConnection();
    const { data, members } = await GetStreamClient.findChannel(id).query({
      members: { limit: SHOWN_MEMBERS },
    });
    return {
      memberCount: data.member_count ?? null,
      memberAvatars: members.slice(0, SHOWN_MEMBERS).flatMap(({ user }) => user?.image || []),
    };
  } catch (error) {
    LoggerService.error('[ArtistChatChannelsList] failed to fetch member count:', { error });
    throw error;
  }
}

/** How many belong to an artist's official channel, and the faces of some. */
export function useOfficialChannelMembers(chatChannelExternalId?: string | null) {
  const { data, isLoading } = useQuery({
    queryKey: ['official-channel-members', chatChannelExternalId],
    enabled: !!chatChannelExternalId,
    queryFn: () => getMembers(chatChannelExternalId!),
  });
  return {
    memberCount: data?.memberCount ?? null,
    memberAvatars: data?.memberAvatars ?? [],
    isLoading,
  };
}
