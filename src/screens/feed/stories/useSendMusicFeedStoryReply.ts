import { SendStoryReplyMessageDocument } from '#/api/oblune/graphql/generated';
import { useHandleChatChannelError } from '#/components/chats/useHandleChatChannelError';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change, operation } from '#/services/changes/change';

/** Answers a story with a message. One at a time: what is sent meanwhile is dropped. */
export function useSendMusicFeedStoryReply() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const profileId = useActiveProfileId();
  const handleError = useHandleChatChannelError();
  const { isBusy, run } = useBusy();

  const explain = (error: unknown) => {
    const sayFailed = () => showToast({ title: t('home.cards.meet.statusMessages.messageFailed') });
    try {
      handleError(error, 'SendMusicFeedStoryReply', sayFailed);
    } catch {
      sayFailed();
    }
  };

  const send = async (storyId: number, text: string, onSuccess?: () => void) => {
    const message = text.trim();
    if (!message || profileId === undefined) return;
    try {
      await change({
        of: `answers to story ${storyId}`,
        ...operation(SendStoryReplyMessageDocument, { input: { profileId, storyId, message } }),
        failure: null,
      });
      onSuccess?.();
      showToast({ title: t('home.cards.meet.statusMessages.messageSent') });
    } catch (error) {
      explain(error);
    }
  };

  const sendReply = (...reply: Parameters<typeof send>) => run(() => send(...reply));
  return { sendReply, isSending: isBusy };
}
