import {
  ChatroomMemberRequestStatus,
  RequestToJoinChatChannelDocument,
  type GetChatChannelQuery,
} from '#/api/oblune/graphql/generated';
import { operationKey } from '#/core/query/queryKeys';
import { useInvalidateGetChatChannel } from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useChange } from '#/hooks/query/useChange';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { operation } from '#/services/changes/change';

interface Channel {
  chatChannelId: number | null;
  chatChannelExternalId: string;
}

/** Asks to be let into a private channel. */
export function useRequestToJoinChatChannel() {
  const { t } = useLocalization();
  const profileId = useActiveProfileId();
  const invalidateChannel = useInvalidateGetChatChannel();
  const [request, isLoading] = useChange((chatChannelId: number, chatChannelExternalId: string) => ({
    of: `membership of ${chatChannelExternalId}`,
    ...operation(RequestToJoinChatChannelDocument, { input: { chatChannelId, profileId: profileId! } }),
    isRepeatable: true,
    show: [
      {
        key: operationKey('GetChatChannel', { chatChannelExternalId }),
        update: ({ getChatChannel }: GetChatChannelQuery) => ({
          getChatChannel: { ...getChatChannel, joinRequestStatus: ChatroomMemberRequestStatus.PENDING },
        }),
      },
    ],
    refresh: () => invalidateChannel({ chatChannelExternalId }),
    failure: t('joinCommunityChatChannel.requestError'),
  }));
  return {
    isLoading,
    requestToJoin({ chatChannelId, chatChannelExternalId }: Channel) {
      if (chatChannelId && profileId !== undefined) void request(chatChannelId, chatChannelExternalId);
    },
  };
}
