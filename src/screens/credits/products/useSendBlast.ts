import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import type { ActivateBlastInput } from '#/api/oblune/graphql/generated';
import { prefetchBlastPictures } from '#/components/blast/prefetchBlastPictures';
import type { ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { useActivateProfileProductBlast } from '#/hooks/credits/useActivateProduct';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { showErrorToast, showSuccessToast } from '#/services/toast/systemToasts';
import { BLAST_CONTENT_MODERATION_ERROR_CODE } from '#/transformers/credits/accountProducts';

/** Writes a Blast and hands over to its animation. After a failure the message is still there. */
export function useSendBlast() {
  const navigation = useNavigation<ScreenProps<'Blast'>['navigation']>();
  const { t } = useLocalization();
  const { sendBlastMessages, isLoading } = useActivateProfileProductBlast();
  const [message, setMessage] = useState('');
  const [isMessageMissed, setIsMessageMissed] = useState(false);
  const field = useRef<ObluneTextInputHandle>(null);
  const [isSendingBlast, setIsSendingBlast] = useState(false);
  const [isSent, setIsSent] = useState(false);
  const [moderationFailed, setModerationFailed] = useState(false);

  const send = async (prepare: (message: string) => ActivateBlastInput | Promise<ActivateBlastInput>) => {
    setIsSendingBlast(true);
    try {
      const { activateProductBlast } = await sendBlastMessages(await prepare(message));
      const images = activateProductBlast.pictures ?? [];
      await prefetchBlastPictures(images);
      setIsSent(true);
      // The sheet stays as it is while the animation takes its place.
      if (navigation.isFocused()) return navigation.replace('BlastSendingAnimation', { images });
      showSuccessToast(t('quickChatMessage.buttons.blast.sent'));
    } catch (error) {
      const isRefusedText = (error as Error).message === BLAST_CONTENT_MODERATION_ERROR_CODE;
      setModerationFailed(isRefusedText);
      if (isRefusedText && !navigation.isFocused()) showErrorToast(t('blast.moderationFailed.title'));
    }
    setIsSendingBlast(false);
  };

  return {
    input: {
      ref: field,
      message,
      isMissed: isMessageMissed,
      onUpdateInput(text: string) {
        setMessage(text);
        setIsMessageMissed(false);
      },
    },
    /** Whether there is something to send. If not, the field asks for it. */
    checkMessage() {
      const isMissed = message.trim() === '';
      setIsMessageMissed(isMissed);
      if (isMissed) field.current?.focus();
      return !isMissed;
    },
    /** Also one that was sent before the sheet was opened. */
    isSendingBlast: isSendingBlast || isLoading,
    isUsed: isSent && !isSendingBlast,
    moderationFailed,
    onCloseModerationFailed: () => setModerationFailed(false),
    send,
  };
}
