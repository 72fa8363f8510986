import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { ActivateBlastInput } from '#/api/oblune/graphql/generated';
import { prefetchBlastPictures } from '#/components/blast/prefetchBlastPictures';
import { LoggerService } from '#/core/logger/LoggerService';
import { BlastRefusal, useActivateProfileProductBlast } from '#/hooks/credits/useActivateProfileProductBlast';
import type { ScreenProps } from '#/navigation/routes';
import { BLAST_CONTENT_MODERATION_ERROR_CODE } from '#/transformers/credits/accountProducts';
import { wait } from '#/utils/wait';

/** How long the recipients' pictures may delay the animation. */
const PICTURES_MS = 4000;

/**
 * Writes a Blast and hands over to its animation. A message that isn't allowed, or didn't arrive, comes back.
 * A Blast that was won comes back after any failure: its day has been claimed by then, so there is no other
 * way back to it.
 */
export function useSendBlast({ isWon = false } = {}) {
  const navigation = useNavigation<ScreenProps<'Blast'>['navigation']>();
  const { sendBlastMessages } = useActivateProfileProductBlast();
  const [message, setMessage] = useState('');
  const [isSendingBlast, setIsSendingBlast] = useState(false);
  const [moderationFailed, setModerationFailed] = useState(false);

  const send = async (prepare: (message: string) => ActivateBlastInput | Promise<ActivateBlastInput>) => {
    setIsSendingBlast(true);
    setModerationFailed(false);
    try {
      const { activateProductBlast } = await sendBlastMessages(await prepare(message));
      const images = activateProductBlast.pictures ?? [];
      // The Blast has been sent, whether or not the pictures could be loaded.
      await Promise.race([prefetchBlastPictures(images), wait(PICTURES_MS)]);
      // Somebody who has closed the sheet in the meantime is left alone.
      if (navigation.isFocused()) navigation.replace('BlastSendingAnimation', { images });
      return true;
    } catch (error) {
      if (error instanceof Error && error.message === BLAST_CONTENT_MODERATION_ERROR_CODE) {
        setModerationFailed(true);
      } else {
        LoggerService.error('Error sending blast message', { error });
        if (error instanceof BlastRefusal && !isWon && navigation.isFocused()) navigation.goBack();
      }
      return false;
    } finally {
      setIsSendingBlast(false);
    }
  };

  return {
    message,
    onUpdateInput: setMessage,
    isSendingBlast,
    moderationFailed,
    onCloseModerationFailed: () => setModerationFailed(false),
    send,
  };
}
