import {
  ChatChannelShareChatChannelDocument,
  ChatChannelShareFeedPostDocument,
  ChatChannelShareItemDocument,
  ChatChannelShareProfileDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import type { ShareContent } from '#/navigation/routes';
import { change } from '#/services/changes/change';

export const INVALID_CONTENT = 'Invalid content variant';

interface Recipients {
  chatRoomIds: string[];
  message: string;
}

function describe({ contentVariant, deeplinkGenerationData: ids }: ShareContent, recipients: Recipients) {
  switch (contentVariant) {
    case 'track':
      return {
        document: ChatChannelShareItemDocument,
        input: { itemId: ids.itemId, itemReleaseId: ids.itemReleaseId, ...recipients },
      };
    case 'profile':
      return {
        document: ChatChannelShareProfileDocument,
        input: { profileId: ids.publicProfileId, ...recipients },
      };
    case 'chatChannel':
      return {
        document: ChatChannelShareChatChannelDocument,
        input: { chatRoomId: ids.chatChannelId, ...recipients },
      };
    case 'feedPost':
      return {
        document: ChatChannelShareFeedPostDocument,
        input: { feedPostId: ids.feedPostId, ...recipients },
      };
    default:
      throw new Error(INVALID_CONTENT);
  }
}

/** Posts what is shared into each of the chats. */
export async function shareInChatChannel(content: ShareContent, recipients: Recipients, failure: string) {
  const { contentVariant } = content;
  await change({
    of: `shares of ${contentVariant}`,
    input: { ids: content.deeplinkGenerationData, recipients },
    async send(request) {
      const { document, input } = describe(content, recipients);
      await obluneFetch<unknown>(document, { input }, request)();
    },
    failure,
  });
}
