import { SendStoryReplyMessageDocument } from '#/api/oblune/graphql/generated';
import { toFailedMessage, useHandleChatChannelError } from '#/components/chats/useHandleChatChannelError';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change, operation } from '#/services/changes/change';

/** Under which the text of an answer is kept. */
export const storyAnswerDraft = (storyId: number) => `answer to story ${storyId}`;

/** Answers a story with a message, one at a time. Resolves to whether it was sent. */
export function useSendMusicFeedStoryReply() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const profileId = useActiveProfileId();
  const handleError = useHandleChatChannelError();
  const { isBusy, run } = useBusy();

  const explain = (error: unknown) => {
    const sayFailed = () => showToast({ title: t(toFailedMessage(error)) });
    try {
      handleError(error, 'SendMusicFeedStoryReply', sayFailed);
    } catch {
      sayFailed();
    }
  };

  const send = async (storyId: number, text: string) => {
    const message = text.trim();
    if (!message || profileId === undefined) return false;
    try {
      await change({
        of: `answers to story ${storyId}`,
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

  const sendReply = async (...reply: Parameters<typeof send>) => (await run(() => send(...reply))) ?? false;
  return { sendReply, isSending: isBusy };
}
