import { JoinChatChannelDocument } from '#/api/oblune/graphql/generated';
import { isUntold } from '#/core/session/currentSession';
import { useChange } from '#/hooks/query/useChange';
import { useToast } from '#/hooks/toast/useToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { getTranslation } from '#/localization/translator';
import { operation } from '#/services/changes/change';
import { ChatAnalytics } from '#/services/chats/chatAnalytics';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { failureText } from '#/utils/failureText';
import { refreshMembership, showMembership } from './roomMembership';
import { clearPendingLeaveChannel } from './usePendingLeaveChannels';

interface Join {
  chatChannel?: Pick<ChatChannel, 'chatChannelExternalId' | 'type'>;
}

/** Makes the active profile a member of a room. Resolves to whether it is one, if that is known; the reason for a refusal is shown. */
export function useJoinChatChannel() {
  const profileId = useActiveProfileId();
  const { showToast } = useToast();
  const [join, isJoining] = useChange((chatRoomId: string) => ({
    of: `membership of ${chatRoomId}`,
    ...operation(JoinChatChannelDocument, { input: { chatRoomId, profileId: profileId! } }),
    isRepeatable: true,
    show: showMembership(chatRoomId, true),
    refresh: () => refreshMembership(true),
    failure: null,
  }));

  const joinChatChannel = async ({ chatChannel }: Join): Promise<boolean | undefined> => {
    if (!chatChannel || profileId === undefined) return false;
    // Or nobody could leave it again before their last leaving has been answered.
    clearPendingLeaveChannel(chatChannel.chatChannelExternalId);
    try {
      await join(chatChannel.chatChannelExternalId);
    } catch (error) {
      if (isUntold(error)) return undefined;
      showToast({
        key: 'join-artist-chat-room-error',
        title: failureText(error) ?? getTranslation('common.errors.tryAgain'),
        autodismiss: true,
      });
      return false;
    }
    ChatAnalytics.trackChatJoined(chatChannel);
    return true;
  };
  return { joinChatChannel, isJoining };
}
