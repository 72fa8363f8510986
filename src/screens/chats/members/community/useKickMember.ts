import { KickChatChannelMemberDocument } from '#/api/oblune/graphql/generated';
import { patchRows } from '#/core/query/patchRows';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import {
  useInvalidateGetChatChannel,
  useInvalidateGetCommunityChatChannelMembers,
} from '#/hooks/invalidation/useInvalidations';
import { operation } from '#/services/changes/change';
import type { PublicProfile } from '#/transformers/profile/types';
import { useModeration } from '../../useModeration';
import type { CommunityChatChannelMember } from './useGetCommunityChatChannelMembers';

/** Throws somebody out of a channel, after a question. */
export function useKickMember(chatRoomId: string) {
  const moderate = useModeration();
  const invalidateChannel = useInvalidateGetChatChannel();
  const invalidateMembers = useInvalidateGetCommunityChatChannelMembers();

  return ({ id: profileId, handle }: Pick<PublicProfile, 'id' | 'handle'>) =>
    moderate({
      ...operation(KickChatChannelMemberDocument, { input: { chatRoomId, profileId } }),
      texts: 'channel.members.actions.kickMember',
      handle,
      record: 'Member kicked',
      show: [
        patchRows<CommunityChatChannelMember>(
          [InvalidateQueryKeys.GetCommunityChatChannelMembers, { chatChannelExternalId: chatRoomId }],
          (members) => members.filter(({ profile }) => profile.id !== profileId),
        ),
      ],
      refresh() {
        invalidateChannel({ chatChannelExternalId: chatRoomId });
        invalidateMembers(chatRoomId);
      },
    });
}
