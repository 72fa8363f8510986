import type { InfiniteData } from '@tanstack/react-query';

import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { queryClient } from '#/core/query/queryClient';
import type { CachePatch } from '#/core/query/showChange';
import type { PublicProfile } from '#/transformers/profile/types';
import type { JoinedChatChannelsPages } from './usePaginatedJoinedChatChannels';

/** Whether the signed-in profile belongs to a room, wherever rooms and artists are listed. */
export const showMembership = (id: string, joined: boolean): CachePatch[] => [
  {
    key: [InvalidateQueryKeys.GetJoinedChatChannels],
    update: ({ pages, ...rest }: JoinedChatChannelsPages) => ({
      ...rest,
      pages: pages.map((page) => ({
        ...page,
        data: page.data.map((room) => (room.chatChannelExternalId === id ? { ...room, joined } : room)),
      })),
    }),
  },
  {
    key: ['SearchProfiles'],
    update: ({ pages, ...rest }: InfiniteData<PublicProfile[]>) => ({
      ...rest,
      pages: pages.map((page) =>
        page.map((profile) =>
          profile.chatChannelExternalId === id ? { ...profile, chatChannelJoined: joined } : profile,
        ),
      ),
    }),
  },
];

const CONCERNED = ['GetChatChannel', 'GetChatChannels', 'GetPublicProfile', 'GetPublicProfilePage'];

/** A room that was left stays in the open list, where it can be joined again, unless the list is to be `read`. */
export function refreshMembership(read: boolean) {
  const refetchType = read ? 'active' : 'none';
  void queryClient.invalidateQueries({
    queryKey: [InvalidateQueryKeys.GetJoinedChatChannels],
    refetchType,
  });
  for (const name of CONCERNED) void queryClient.invalidateQueries({ queryKey: [name] });
}
