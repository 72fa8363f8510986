import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import type { ActivateBlastInput } from '#/api/oblune/graphql/generated';
import { isRefusedText, useSendBlastMessages } from '#/components/blast/useSendBlastMessages';
import type { ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { useDraft } from '#/hooks/inputs/useDraft';
import type { ScreenProps } from '#/navigation/routes';

/** The same on every sheet, until it is sent. */
const DRAFT = 'blast';

/** Writes a Blast and hands over to its animation. After a failure the message is still there. */
export function useSendBlast() {
  const navigation = useNavigation<ScreenProps<'Blast'>['navigation']>();
  const { sendBlastMessages, isLoading } = useSendBlastMessages();
  const [message, setMessage, sendDraft, isOnItsWay] = useDraft(DRAFT, { outlivesForm: true });
  const [isMessageMissed, setIsMessageMissed] = useState(false);
  const field = useRef<ObluneTextInputHandle>(null);
  const [sent, setSent] = useState('');
  const [status, setStatus] = useState<'writing' | 'sending' | 'sent' | 'refused'>('writing');

  const send = async (prepare: (message: string) => ActivateBlastInput | Promise<ActivateBlastInput>) => {
    setStatus('sending');
    setSent(message);
    try {
      const images = await sendBlastMessages((activate) =>
        sendDraft(message, async () => activate(await prepare(message), DRAFT), 'stays'),
      );
      // The sheet stays as it is while the animation takes its place.
      if (navigation.isFocused()) navigation.replace('BlastSendingAnimation', { images });
      else setStatus('sent');
    } catch (error) {
      setStatus(isRefusedText(error) ? 'refused' : 'writing');
    }
  };

  return {
    input: {
      ref: field,
      // It stays in sight until the animation, though it has left the draft by then.
      message: status === 'sending' ? sent : message,
      isMissed: isMessageMissed,
      onUpdateInput(text: string) {
        if (status !== 'sending') setMessage(text);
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
    isSendingBlast: status === 'sending' || isOnItsWay || isLoading,
    isUsed: status === 'sent',
    moderationFailed: status === 'refused',
    onCloseModerationFailed: () => setStatus('writing'),
    send,
  };
}
