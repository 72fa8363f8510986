import { useState } from 'react';

import { JoinChatChannelDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import {
  useInvalidateGetChatChannel,
  useInvalidateGetChatChannels,
  useInvalidatePublicProfile,
} from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useToast } from '#/hooks/toast/useToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { ChatAnalytics } from '#/services/chats/chatAnalytics';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { failureText } from '#/utils/failureText';

interface Join {
  chatChannel?: Pick<ChatChannel, 'chatChannelExternalId' | 'type'>;
  artistProfileId?: number;
}

/** Makes the active profile a member of a room. Resolves to whether it is one; the reason for a refusal is shown. */
export function useJoinChatChannel() {
  const { t } = useLocalization();
  const profileId = useActiveProfileId();
  const { showToast } = useToast();
  const invalidateChannel = useInvalidateGetChatChannel();
  const invalidateChannels = useInvalidateGetChatChannels();
  const invalidateProfile = useInvalidatePublicProfile();
  const [isJoining, setIsJoining] = useState(false);

  const joinChatChannel = async ({ chatChannel, artistProfileId }: Join): Promise<boolean> => {
    if (!chatChannel || profileId === undefined) return false;
    const { chatChannelExternalId } = chatChannel;
    setIsJoining(true);
    try {
      await obluneFetch(JoinChatChannelDocument, {
        input: { chatRoomId: chatChannelExternalId, profileId },
      })();
      ChatAnalytics.trackChatJoined(chatChannel);
      return true;
    } catch (error) {
      LoggerService.warn('Error joining chat channel', { error });
      showToast({
        key: 'join-artist-chat-room-error',
        title: failureText(error) ?? t('common.errors.tryAgain'),
        autodismiss: true,
      });
      return false;
    } finally {
      setIsJoining(false);
      invalidateChannel({ chatChannelExternalId });
      invalidateProfile(profileId);
      if (artistProfileId) invalidateChannels(artistProfileId);
    }
  };
  return { joinChatChannel, isJoining };
}
