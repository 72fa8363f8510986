import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { patchRow } from '#/core/query/patchRows';
import { queryClient } from '#/core/query/queryClient';
import type { CachePatch } from '#/core/query/showChange';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import type { PublicProfile } from '#/transformers/profile/types';

/** Whether the signed-in profile belongs to a room, wherever rooms and artists are listed. */
export const showMembership = (id: string, joined: boolean): CachePatch[] => [
  patchRow<ChatChannel>(
    [InvalidateQueryKeys.GetJoinedChatChannels],
    (room) => room.chatChannelExternalId === id,
    () => ({ joined }),
  ),
  patchRow<PublicProfile>(
    ['SearchProfiles'],
    (profile) => profile.chatChannelExternalId === id,
    () => ({ chatChannelJoined: joined }),
  ),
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
