import { SendStoryReplyMessageDocument } from '#/api/oblune/graphql/generated';
import { toFailedMessage, useHandleChatChannelError } from '#/components/chats/useHandleChatChannelError';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUnderWay } from '#/hooks/query/useChange';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change, operation } from '#/services/changes/change';

/** Under which the text of an answer is kept. */
export const storyAnswerDraft = (storyId: number) => `answer to story ${storyId}`;

const answersTo = (storyId?: number) => `answers to story ${storyId}`;

/** Answers a story with a message, one at a time; the next story needn't wait. Resolves to whether it was sent. */
export function useSendMusicFeedStoryReply(storyId?: number) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const profileId = useActiveProfileId();
  const handleError = useHandleChatChannelError();
  const isSending = useUnderWay(answersTo(storyId)) !== undefined;

  const explain = (error: unknown) => {
    const sayFailed = () => showToast({ title: t(toFailedMessage(error)) });
    try {
      handleError(error, 'SendMusicFeedStoryReply', sayFailed);
    } catch {
      sayFailed();
    }
  };

  const sendReply = async (text: string) => {
    const message = text.trim();
    if (!message || profileId === undefined || storyId === undefined || isSending) return false;
    try {
      await change({
        of: answersTo(storyId),
        ...operation(SendStoryReplyMessageDocument, { input: { profileId, storyId, message } }),
        draft: storyAnswerDraft(storyId),
        failure: null,
      });
      showToast({ title: t('home.cards.meet.statusMessages.messageSent') });
      return true;
    } catch (error) {
      explain(error);
      return false;
    }
  };

  return { sendReply, isSending };
}
