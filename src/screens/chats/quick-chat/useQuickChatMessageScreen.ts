import { useEffect, useRef, useState } from 'react';

import {
  BLAST_SENDING_DELAY_BEFORE_CLOSING,
  type BlastStatus as AnimationStatus,
} from '#/components/blast/blastCard';
import { isRefusedText, useSendBlastMessages } from '#/components/blast/useSendBlastMessages';
import {
  firstMessageDraft,
  useSendPrivateChatChannelMessageSafe,
} from '#/components/chats/sending/useSendPrivateChatChannelMessageSafe';
import { AppEventEmitter, Events, type EventPayloads } from '#/core/events/AppEventEmitter';
import { useTimeout } from '#/hooks/animation/useTimeout';
import { createBlastInput } from '#/hooks/credits/createBlastInput';
import { useGetAccountProductBlast } from '#/hooks/credits/useAccountProducts';
import { isProductInDoubt } from '#/hooks/credits/useActivateProduct';
import { useDraft } from '#/hooks/inputs/useDraft';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import type { ScreenProps } from '#/navigation/routes';
import { whenVerified } from '#/navigation/whenVerified';
import { keyboard } from '#/platform/keyboard';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { writeOn } from '#/services/chats/composer/composerOf';
import { reportFailure } from '#/services/toast/reportFailure';
import { AccountProductActivateAction, type BlastProduct } from '#/transformers/credits/accountProducts';
import type { MessageType } from './ModeButtons';

type BlastMessageStatus = AnimationStatus | 'sending' | 'moderationFailed';
type Announcement = EventPayloads['quick-message.sent'];

const isAvailable = (product?: BlastProduct) =>
  !!product && product.action !== AccountProductActivateAction.Disabled && product.remainingActivations > 0;

/** What is sent, in which way, and what has come of it. The screen closes once, however often it is asked for. */
export function useQuickChatMessageScreen({ route, navigation }: ScreenProps<'QuickChatMessage'>) {
  const { profileId, trigger } = route.params;
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const { data: product } = useGetAccountProductBlast();
  const { sendBlastMessages } = useSendBlastMessages();
  const sendMessage = useSendPrivateChatChannelMessageSafe();
  const { isBusy, run } = useBusy();
  const startTimer = useTimeout();
  const draft = firstMessageDraft(profileId);
  const [message, setMessage, send, isOnItsWay] = useDraft(draft);
  const isSendingDirectMessage = isBusy || isOnItsWay;
  const [status, setStatus] = useState<BlastMessageStatus>('idle');
  const [images, setImages] = useState<readonly string[]>([]);

  const toBlast = () => createBlastInput({ message, trigger, profileId });
  const [isUnfinished, setIsUnfinished] = useState(() => isProductInDoubt('Blast', toBlast()));
  const hasBlast = isAvailable(product) || isUnfinished;
  // The choice holds until it changes whether a Blast can be sent.
  const [choice, setChoice] = useState<{ hasBlast: boolean; type: MessageType } | null>(null);
  const usual: MessageType = hasBlast ? 'blast' : 'direct';
  const messageType = choice?.hasBlast === hasBlast ? choice.type : usual;

  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  const announcement = useRef<Announcement>(null);
  const [announce] = useState(() => () => {
    if (announcement.current) AppEventEmitter.emit(Events.QUICK_MESSAGE_SENT, announcement.current);
    announcement.current = null;
  });
  useEffect(() => announce, [announce]);
  /** What lies behind goes on once it is in sight again, however the person leaves. */
  const announceOnceClosed = (sent: Announcement) => {
    announcement.current = sent;
    if (!navigation.isFocused()) announce();
  };

  const sendDirectly = (text: string, isQuickMessage: boolean) =>
    run(async () => {
      if (!profileId || !text.trim()) return;
      const sendText = () =>
        sendMessage({
          message: text,
          isQuickMessage,
          receiverProfileId: profileId,
          sourceScreen: 'home_card_message_modal',
          onResolved({ chatChannelExternalId: chatChannelId, isWaiting }) {
            if (trigger === 'meetCardLastImage')
              Analytics.trackEvent(AnalyticsEvent.HOME_MESSAGE_MODAL_MESSAGE_SENT);
            announceOnceClosed({
              message: text,
              receiverProfileId: profileId,
              chatChannelId,
              type: 'direct',
            });
            if (isQuickMessage && navigation.isFocused()) writeOn(chatChannelId, message);
            if (!isWaiting) showToast({ title: t('quickChatMessage.toast.messageSentDirect') });
          },
          onFailure: (error) => reportFailure('[Chat] A quick message could not be sent', { error }),
        });
      // Also from below another screen: it would stand there again as if nothing had been sent.
      if (await (isQuickMessage ? sendText() : send(text, sendText))) navigation.goBack();
    });

  const onSendMessage = (...written: Parameters<typeof sendDirectly>) =>
    whenVerified(() => void sendDirectly(...written));

  const onSendBlastMessage = async () => {
    if (!profileId || !message.trim() || status !== 'idle') return;
    setStatus('sending');
    keyboard.dismiss();
    const input = toBlast();
    try {
      setImages(await sendBlastMessages((activate) => send(message, () => activate(input, draft))));
      announceOnceClosed({ message, receiverProfileId: profileId, type: 'blast' });
      setStatus('animationRunning');
    } catch (error) {
      if (isRefusedText(error)) return setStatus('moderationFailed');
      // The person has been told. The text is kept for another try, which may find that the first one was the last.
      setIsUnfinished(isProductInDoubt('Blast', input));
      setStatus('idle');
    }
  };

  return {
    product,
    message,
    // What is written while a message is sent would go with the panel.
    setMessage: (text: string) => isSendingDirectMessage || setMessage(text),
    messageType,
    updateMessageType: (type: MessageType) => setChoice({ hasBlast, type }),
    status,
    images,
    isSendingDirectMessage,
    onSendMessage,
    onSendBlastMessage,
    close,
    onCloseModerationFailed: () => setStatus('idle'),
    onEndAnimation() {
      setStatus('blastSentShown');
      startTimer(close, BLAST_SENDING_DELAY_BEFORE_CLOSING);
    },
  };
}
