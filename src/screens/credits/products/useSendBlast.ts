import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import type { ActivateBlastInput } from '#/api/oblune/graphql/generated';
import { prefetchBlastPictures } from '#/components/blast/prefetchBlastPictures';
import type { ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { useActivateProfileProductBlast } from '#/hooks/credits/useActivateProduct';
import type { ScreenProps } from '#/navigation/routes';
import { BLAST_CONTENT_MODERATION_ERROR_CODE } from '#/transformers/credits/accountProducts';

/** Writes a Blast and hands over to its animation. After a failure the message is still there. */
export function useSendBlast() {
  const navigation = useNavigation<ScreenProps<'Blast'>['navigation']>();
  const { sendBlastMessages } = useActivateProfileProductBlast();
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
      // The sheet stays as it is while the animation takes its place. Whoever has gone on is left alone.
      if (navigation.isFocused()) return navigation.replace('BlastSendingAnimation', { images });
    } catch (error) {
      setModerationFailed((error as Error).message === BLAST_CONTENT_MODERATION_ERROR_CODE);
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
    isSendingBlast,
    isUsed: isSent && !isSendingBlast,
    moderationFailed,
    onCloseModerationFailed: () => setModerationFailed(false),
    send,
  };
}
