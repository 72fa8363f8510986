import { SendStoryReplyMessageDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { useHandleChatChannelError } from '#/components/chats/useHandleChatChannelError';
import { useSendOnce } from '#/hooks/query/useSendOnce';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveProfileId } from '#/hooks/user/useUser';

/** Answers a story with a message. One at a time: what is sent meanwhile is dropped. */
export function useSendMusicFeedStoryReply() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const profileId = useActiveProfileId();
  const sendOnce = useSendOnce();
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
      const input = { profileId, storyId, message };
      await sendOnce(input, (requestId) =>
        obluneFetch(SendStoryReplyMessageDocument, { input }, { requestId })(),
      );
      onSuccess?.();
      showToast({ title: t('home.cards.meet.statusMessages.messageSent') });
    } catch (error) {
      explain(error);
    }
  };

  const sendReply = (...reply: Parameters<typeof send>) => run(() => send(...reply));
  return { sendReply, isSending: isBusy };
}
