import { KickChatChannelMemberDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import {
  useInvalidateGetChatChannel,
  useInvalidateGetCommunityChatChannelMembers,
} from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { confirm } from '#/services/dialogs/confirm';
import type { PublicProfile } from '#/transformers/profile/types';

const TEXTS = 'channel.members.actions.kickMember';

/** Throws somebody out of a channel, after a question. */
export function useKickMember(chatRoomId: string) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const invalidateChannel = useInvalidateGetChatChannel();
  const invalidateMembers = useInvalidateGetCommunityChatChannelMembers();

  return async ({ id: profileId, handle }: Pick<PublicProfile, 'id' | 'handle'>) => {
    const isSure = await confirm({
      title: t(`${TEXTS}.alertTitle`),
      message: t(`${TEXTS}.alertDescription`, { handle }),
      action: t(`${TEXTS}.label`),
    });
    if (!isSure) return;
    const input = { chatRoomId, profileId };
    try {
      await obluneFetch(KickChatChannelMemberDocument, { input })();
      LoggerService.info('[ChannelModeration] Member kicked', input);
      showToast({ title: t(`${TEXTS}.success`, { handle }) });
      invalidateChannel({ chatChannelExternalId: chatRoomId });
      invalidateMembers(chatRoomId);
    } catch (error) {
      LoggerService.error('[ChannelModeration] Kick failed', { error, ...input });
      showToast({ title: t(`${TEXTS}.error`) });
    }
  };
}
