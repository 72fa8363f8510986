import { useNavigation } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { useRef, useState } from 'react';

import type { ActivateBlastInput } from '#/api/oblune/graphql/generated';
import { isRefusedText, useSendBlastMessages } from '#/components/blast/useSendBlastMessages';
import type { ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import type { ScreenProps } from '#/navigation/routes';
import { BlastTextAtom } from './blastText';

/** Writes a Blast and hands over to its animation. After a failure the message is still there. */
export function useSendBlast() {
  const navigation = useNavigation<ScreenProps<'Blast'>['navigation']>();
  const { sendBlastMessages, isLoading } = useSendBlastMessages();
  const [message, setMessage] = useAtom(BlastTextAtom);
  const [isMessageMissed, setIsMessageMissed] = useState(false);
  const field = useRef<ObluneTextInputHandle>(null);
  const [isSendingBlast, setIsSendingBlast] = useState(false);
  const [isSent, setIsSent] = useState(false);
  const [moderationFailed, setModerationFailed] = useState(false);

  const send = async (prepare: (message: string) => ActivateBlastInput | Promise<ActivateBlastInput>) => {
    setIsSendingBlast(true);
    try {
      const images = await sendBlastMessages(await prepare(message));
      setIsSent(true);
      setMessage('');
      // The sheet stays as it is while the animation takes its place.
      if (navigation.isFocused()) return navigation.replace('BlastSendingAnimation', { images });
    } catch (error) {
      setModerationFailed(isRefusedText(error));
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
