import { useNavigation } from '@react-navigation/native';

import type { ActivateBlastInput } from '#/api/oblune/graphql/generated';
import { useActivateProfileProductBlast } from '#/hooks/credits/useActivateProduct';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { showErrorToast, showSuccessToast } from '#/services/toast/systemToasts';
import { BLAST_CONTENT_MODERATION_ERROR_CODE } from '#/transformers/credits/accountProducts';
import { prefetchBlastPictures } from './prefetchBlastPictures';

export const isRefusedText = (error: unknown) =>
  (error as Error).message === BLAST_CONTENT_MODERATION_ERROR_CODE;

/** Resolves to the pictures of those whom the Blast reaches. Whoever has left the screen is told how it ended. */
export function useSendBlastMessages() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { sendBlastMessages, isLoading } = useActivateProfileProductBlast();

  const send = async (input: ActivateBlastInput) => {
    try {
      const { activateProductBlast } = await sendBlastMessages(input);
      const images = activateProductBlast.pictures ?? [];
      await prefetchBlastPictures(images);
      if (!navigation.isFocused()) showSuccessToast(t('quickChatMessage.buttons.blast.sent'));
      return images;
    } catch (error) {
      if (isRefusedText(error) && !navigation.isFocused()) showErrorToast(t('blast.moderationFailed.title'));
      throw error;
    }
  };
  return { sendBlastMessages: send, isLoading };
}
