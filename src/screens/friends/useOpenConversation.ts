import { useNavigatePrivateChatChannelOrRequestSafe } from '#/components/chats/useNavigatePrivateChatChannelOrRequestSafe';
import { useBusy } from '#/hooks/state/useBusy';
import type { DetailedFriend } from '#/transformers/friend/types';

/** Opens the conversation with a friend, and tells whether that is under way. */
export function useOpenConversation({ profileId, displayName, picture, avatarColourMix }: DetailedFriend) {
  const openConversation = useNavigatePrivateChatChannelOrRequestSafe();
  const { isBusy: isOpening, run } = useBusy();

  const open = () =>
    void run(() =>
      openConversation({
        receiverProfileId: profileId,
        requestScreenParams: { picture, name: displayName, avatarColourMix },
      }),
    );

  return { isOpening, open };
}
