import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useSendPrivateChatChannelMessageSafe } from '#/components/chats/sending/useSendPrivateChatChannelMessageSafe';
import { useNavigatePrivateChatChannelOrRequestSafe } from '#/components/chats/useNavigatePrivateChatChannelOrRequestSafe';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { useAppReviewPrompt } from '#/hooks/feedback/useAppReviewPrompt';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { whenVerified } from '#/navigation/whenVerified';
import type { DetailedFriend } from '#/transformers/friend/types';

const REVIEW_DELAY_MS = 1000;

export function useNewFriendScreen({ profileId, displayName, picture }: DetailedFriend) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const navigation = useNavigation();
  const openConversation = useNavigatePrivateChatChannelOrRequestSafe();
  const sendMessage = useSendPrivateChatChannelMessageSafe();
  const { canRequestAppReview, requestAppReview } = useAppReviewPrompt();
  const [busyWith, setBusyWith] = useState<'chat' | 'message' | null>(null);

  const close = () => {
    // A late answer must not close the screen that came after this one.
    if (!navigation.isFocused() || !navigation.canGoBack()) return;
    navigation.goBack();
    if (canRequestAppReview) setTimeout(() => void requestAppReview(), REVIEW_DELAY_MS);
  };

  const goToChannelOrNewMessage = () => {
    setBusyWith('chat');
    return openConversation({
      receiverProfileId: profileId,
      requestScreenParams: { picture, name: displayName, avatarColourMix: 1 },
      action: 'navigate',
      onBeforeNavigate: close,
      onComplete: () => setBusyWith(null),
    });
  };

  const sendQuickMessageAndShowToast = async (message: string) => {
    setBusyWith('message');
    const session = currentSession();
    const isSent = await sendMessage({
      message,
      receiverProfileId: profileId,
      isQuickMessage: true,
      sourceScreen: 'new_friend_modal',
      onResolved: ({ isWaiting }) =>
        isWaiting || showToast({ title: t('quickChatMessage.toast.messageSentDirect') }),
      onFailure: () => void goToChannelOrNewMessage(),
    });
    setBusyWith((current) => (current === 'message' ? null : current));
    if (isSent && isCurrentSession(session)) close();
  };

  return {
    close,
    goToChannelOrNewMessage: () => void goToChannelOrNewMessage(),
    sendQuickMessageAndShowToast: (message: string) =>
      whenVerified(() => void sendQuickMessageAndShowToast(message)),
    isLoadingChat: busyWith === 'chat',
    isBusy: busyWith !== null,
  };
}
