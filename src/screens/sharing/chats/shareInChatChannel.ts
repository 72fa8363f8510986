import {
  ChatChannelShareChatChannelDocument,
  ChatChannelShareFeedPostDocument,
  ChatChannelShareItemDocument,
  ChatChannelShareProfileDocument,
} from '#/api/oblune/graphql/generated';
import { isFinalRefusal } from '#/api/oblune/oblune-client/errors';
import { getTranslation } from '#/localization/translator';
import type { ShareContent } from '#/navigation/routes';
import { change, operation } from '#/services/changes/change';
import { reportFailure } from '#/services/toast/reportFailure';

type Ids = ShareContent['deeplinkGenerationData'];

/** What can be shared into chats, and by which ids the backend knows it. */
const SHARES = {
  track: [ChatChannelShareItemDocument, ({ itemId, itemReleaseId }: Ids) => ({ itemId, itemReleaseId })],
  profile: [ChatChannelShareProfileDocument, (ids: Ids) => ({ profileId: ids.publicProfileId })],
  chatChannel: [ChatChannelShareChatChannelDocument, (ids: Ids) => ({ chatRoomId: ids.chatChannelId })],
  feedPost: [ChatChannelShareFeedPostDocument, ({ feedPostId }: Ids) => ({ feedPostId })],
} as const;

/** Under which the message beside it is kept. */
export const sharedMessageDraft = ({ contentVariant, deeplinkGenerationData }: ShareContent) =>
  `message with ${contentVariant} ${JSON.stringify(deeplinkGenerationData)}`;

/** Posts what is shared into each of the chats. */
export async function shareInChatChannel(
  content: ShareContent,
  recipients: { chatRoomIds: string[]; message: string },
) {
  const { contentVariant, deeplinkGenerationData } = content;
  if (contentVariant === 'referral' || contentVariant === 'quizSubject') {
    const error = new Error('Invalid content variant');
    reportFailure('Error sharing in chat-room', { error }, error.message);
    throw error;
  }
  const [document, idsOf] = SHARES[contentVariant];
  // In whatever order they were chosen, it is the same.
  const chatRoomIds = [...recipients.chatRoomIds].sort();
  const input = { ...idsOf(deeplinkGenerationData), ...recipients, chatRoomIds };
  await change({
    of: `shares of ${contentVariant}`,
    ...operation<unknown, object>(document, { input }),
    draft: sharedMessageDraft(content),
    // Unless it was refused, it may have worked.
    failure: (error) =>
      isFinalRefusal(error) ? getTranslation(`share.failed.${contentVariant}`) : undefined,
  });
}
