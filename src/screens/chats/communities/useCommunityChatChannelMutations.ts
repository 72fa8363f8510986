import {
  CreateCommunityChatChannelDocument,
  UpdateCommunityChatChannelDocument,
  type CreateCommunityChatChannelInput,
  type UpdateCommunityChatChannelInput,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import {
  useInvalidateGetChatChannel,
  useInvalidateGetChatChannels,
} from '#/hooks/invalidation/useInvalidations';
import { useSendOnce } from '#/hooks/query/useSendOnce';
import { useBusy } from '#/hooks/state/useBusy';
import { CommunityChannelError } from '#/transformers/chat-channel/communityChannelErrors';

function refuse(message: string, error: unknown): never {
  LoggerService.warn(message, { error });
  throw new CommunityChannelError(error);
}

export function useCreateCommunityChatChannel() {
  const invalidateChannelsOf = useInvalidateGetChatChannels();
  const sendOnce = useSendOnce();
  const { isBusy: isCreating, run } = useBusy();

  const createCommunityChatChannel = (input: CreateCommunityChatChannelInput) =>
    run(async () => {
      const answer = await sendOnce(input, (requestId) =>
        obluneFetch(CreateCommunityChatChannelDocument, { input }, { requestId })(),
      ).catch((error) => refuse('Error creating community chat channel', error));
      for (const id of input.artistProfileIds) invalidateChannelsOf(id);
      return answer.createCommunityChatChannel;
    });
  return { createCommunityChatChannel, isCreating };
}

export function useUpdateCommunityChatChannel({ chatChannelExternalId }: { chatChannelExternalId: string }) {
  const invalidateChannel = useInvalidateGetChatChannel();
  const { isBusy: isUpdating, run } = useBusy();

  const updateCommunityChatChannel = (input: UpdateCommunityChatChannelInput) =>
    run(async () => {
      const answer = await obluneFetch(UpdateCommunityChatChannelDocument, { input })().catch((error) =>
        refuse('Error updating community chat channel', error),
      );
      invalidateChannel({ chatChannelExternalId });
      return answer.updateCommunityChatChannel;
    });
  return { updateCommunityChatChannel, isUpdating };
}
