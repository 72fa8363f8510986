import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';

import { DEFAULT_IMAGE_CACHING } from '#/components/images/ObluneImage';
import { OBLUNE_IMAGE_WIDTH_MULTIPLIER, optimizeImageUrl } from '#/core/optimizeImageUrl';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { useActivateProfileProductBlast } from '#/hooks/credits/useActivateProduct';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { showErrorToast, showSuccessToast } from '#/services/toast/systemToasts';
import { BLAST_CONTENT_MODERATION_ERROR_CODE } from '#/transformers/credits/accountProducts';
import { answerWithin } from '#/utils/answerWithin';
import { MESSAGE_BUTTON_WIDTH } from './blastCard';

const w = MESSAGE_BUTTON_WIDTH * OBLUNE_IMAGE_WIDTH_MULTIPLIER;

/** How long they may delay the animation. */
const PATIENCE_MS = 4000;

async function prefetch(pictures: readonly string[]) {
  for (const uri of pictures) {
    await Image.prefetch(optimizeImageUrl({ uri, w }), DEFAULT_IMAGE_CACHING).catch(() => false);
  }
}

/**
 * Fetches the recipients' pictures in the order in which they show. The Blast has been sent, whether or not they could be
 * loaded.
 */
const prefetchBlastPictures = (pictures: readonly string[]) => answerWithin(PATIENCE_MS, prefetch(pictures));

export const isRefusedText = (error: unknown) =>
  (error as Error).message === BLAST_CONTENT_MODERATION_ERROR_CODE;

/**
 * Sends a Blast, by what sends the text of its draft. Resolves to the pictures of those whom it reaches. Whoever has left
 * the screen is told how it ended.
 */
export function useSendBlastMessages() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { sendBlastMessages, isLoading } = useActivateProfileProductBlast();

  type Activate = typeof sendBlastMessages;
  const send = async (sendDraft: (send: Activate) => ReturnType<Activate>) => {
    const session = currentSession();
    try {
      const { activateProductBlast } = await sendDraft(sendBlastMessages);
      const images = activateProductBlast.pictures ?? [];
      await prefetchBlastPictures(images);
      const isAway = !navigation.isFocused() && isCurrentSession(session);
      if (isAway) showSuccessToast(t('quickChatMessage.buttons.blast.sent'));
      return images;
    } catch (error) {
      if (isRefusedText(error) && !navigation.isFocused()) showErrorToast(t('blast.moderationFailed.title'));
      throw error;
    }
  };
  return { sendBlastMessages: send, isLoading };
}
