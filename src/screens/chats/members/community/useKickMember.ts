import { KickChatChannelMemberDocument } from '#/api/oblune/graphql/generated';
import {
  useInvalidateGetChatChannel,
  useInvalidateGetCommunityChatChannelMembers,
} from '#/hooks/invalidation/useInvalidations';
import { operation } from '#/services/changes/change';
import type { PublicProfile } from '#/transformers/profile/types';
import { useModeration } from '../../useModeration';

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
      refresh() {
        invalidateChannel({ chatChannelExternalId: chatRoomId });
        invalidateMembers(chatRoomId);
      },
    });
}
