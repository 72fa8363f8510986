import { RequestToJoinChatChannelDocument, type GetChatChannelQuery } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { patchQueries } from '#/core/query/changeAtOnce';
import { operationKey } from '#/core/query/queryKeys';
import { useInvalidateGetChatChannel } from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { reportFailure } from '#/services/toast/reportFailure';

interface Channel {
  chatChannelId: number | null;
  chatChannelExternalId: string;
}

/** Asks to be let into a private channel. */
export function useRequestToJoinChatChannel() {
  const { t } = useLocalization();
  const profileId = useActiveProfileId();
  const invalidateChannel = useInvalidateGetChatChannel();
  const { isBusy, run } = useBusy();

  const requestToJoin = async ({ chatChannelId, chatChannelExternalId }: Channel) => {
    if (!chatChannelId || profileId === undefined) return;
    try {
      const answer = await obluneFetch(RequestToJoinChatChannelDocument, {
        input: { chatChannelId, profileId },
      })();
      const { status: joinRequestStatus } = answer.requestToJoinChatChannel;
      patchQueries([
        {
          key: operationKey('GetChatChannel', { chatChannelExternalId }),
          update: ({ getChatChannel }: GetChatChannelQuery) => ({
            getChatChannel: { ...getChatChannel, joinRequestStatus },
          }),
        },
      ]);
      invalidateChannel({ chatChannelExternalId });
    } catch (error) {
      const text = t('joinCommunityChatChannel.requestError');
      reportFailure('Failed to request to join chat channel', { error }, text);
    }
  };
  return { requestToJoin: (channel: Channel) => run(() => requestToJoin(channel)), isLoading: isBusy };
}
