import { useState } from 'react';

import { SendStoryReplyMessageDocument } from '#/api/oblune/graphql/generated';
import { toFailedMessage, useHandleChatChannelError } from '#/components/chats/useHandleChatChannelError';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change, operation } from '#/services/changes/change';

/** Under which the text of an answer is kept. */
export const storyAnswerDraft = (storyId: number) => `answer to story ${storyId}`;

/** Answers each of somebody's stories with one message at a time. Resolves to whether it was sent. */
export function useSendMusicFeedStoryReply(authorId: number, storyId?: number) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const profileId = useActiveProfileId();
  const handleError = useHandleChatChannelError();
  const [onTheirWay, setOnTheirWay] = useState<readonly (number | undefined)[]>([]);
  const isSending = onTheirWay.includes(storyId);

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
    setOnTheirWay((stories) => [...stories, storyId]);
    try {
      await change({
        // They all go into one conversation, in the order in which they were written.
        of: `answers to stories of ${authorId}`,
        ...operation(SendStoryReplyMessageDocument, { input: { profileId, storyId, message } }),
        draft: storyAnswerDraft(storyId),
        failure: null,
      });
      showToast({ title: t('home.cards.meet.statusMessages.messageSent') });
      return true;
    } catch (error) {
      explain(error);
      return false;
    } finally {
      setOnTheirWay((stories) => stories.filter((id) => id !== storyId));
    }
  };

  return { sendReply, isSending };
}
