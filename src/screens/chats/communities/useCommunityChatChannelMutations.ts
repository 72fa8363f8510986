import {
  CreateCommunityChatChannelDocument,
  UpdateCommunityChatChannelDocument,
  type CreateCommunityChatChannelInput,
  type UpdateCommunityChatChannelInput,
} from '#/api/oblune/graphql/generated';
import {
  useInvalidateGetChatChannel,
  useInvalidateGetChatChannels,
} from '#/hooks/invalidation/useInvalidations';
import { useChange } from '#/hooks/query/useChange';
import { operation } from '#/services/changes/change';
import { CommunityChannelError } from '#/transformers/chat-channel/communityChannelErrors';

/** The form's place tells what went wrong. */
function refuse(error: unknown): never {
  throw new CommunityChannelError(error);
}

/** Under which the form keeps what it says. */
export const newRoomDraft = (artistId?: number) => `room about ${artistId}`;

export function useCreateCommunityChatChannel() {
  const invalidateChannelsOf = useInvalidateGetChatChannels();
  const [create] = useChange((input: CreateCommunityChatChannelInput) => ({
    of: 'community channel to found',
    ...operation(CreateCommunityChatChannelDocument, { input }),
    // The same picture has another address each time.
    input: { ...input, image: undefined },
    draft: newRoomDraft([input.artistProfileIds].flat()[0]),
    refresh: () => [input.artistProfileIds].flat().forEach((id) => invalidateChannelsOf(id)),
    failure: null,
  }));
  return {
    createCommunityChatChannel: async (input: CreateCommunityChatChannelInput) =>
      (await create(input).catch(refuse)).createCommunityChatChannel,
  };
}

export function useUpdateCommunityChatChannel({ chatChannelExternalId }: { chatChannelExternalId: string }) {
  const invalidateChannel = useInvalidateGetChatChannel();
  const [update] = useChange((input: UpdateCommunityChatChannelInput) => ({
    of: `community channel ${chatChannelExternalId}`,
    ...operation(UpdateCommunityChatChannelDocument, { input }),
    isRepeatable: true,
    refresh: () => invalidateChannel({ chatChannelExternalId }),
    failure: null,
  }));
  return {
    updateCommunityChatChannel: async (input: UpdateCommunityChatChannelInput) =>
      (await update(input).catch(refuse)).updateCommunityChatChannel,
  };
}
