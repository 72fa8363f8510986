import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { ActivateBlastInput } from '#/api/oblune/graphql/generated';
import { prefetchBlastPictures } from '#/components/blast/prefetchBlastPictures';
import { useActivateProfileProductBlast } from '#/hooks/credits/useActivateProduct';
import type { ScreenProps } from '#/navigation/routes';
import { BLAST_CONTENT_MODERATION_ERROR_CODE } from '#/transformers/credits/accountProducts';

/** Writes a Blast and hands over to its animation. After a failure the message is still there. */
export function useSendBlast() {
  const navigation = useNavigation<ScreenProps<'Blast'>['navigation']>();
  const { sendBlastMessages } = useActivateProfileProductBlast();
  const [message, onUpdateInput] = useState('');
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
      // The sheet stays as it is while the animation takes its place. Whoever has gone on is left alone.
      if (navigation.isFocused()) return navigation.replace('BlastSendingAnimation', { images });
    } catch (error) {
      setModerationFailed((error as Error).message === BLAST_CONTENT_MODERATION_ERROR_CODE);
    }
    setIsSendingBlast(false);
  };

  return {
    message,
    onUpdateInput,
    isSendingBlast,
    isUsed: isSent && !isSendingBlast,
    moderationFailed,
    onCloseModerationFailed: () => setModerationFailed(false),
    send,
  };
}
