import { MuteChatChannelMemberDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import {
  availableMessageActions,
  type MessageActionsParameters,
} from '#/components/chats/menu/messageActions';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { confirm } from '#/services/dialogs/confirm';
import type { MessageAction } from '#/states/Chat/messageMenuAtoms';

const TIMEOUTS = [
  { actionType: 'timeoutUser60Min', texts: 'channel.moderation.timeout60Min', minutes: 60 },
  { actionType: 'timeoutUser24h', texts: 'channel.moderation.timeout24h', minutes: 1440 },
] as const;

type Timeout = (typeof TIMEOUTS)[number];

/** What the menu of a message offers, with the time-outs that moderators can give. */
export function useChannelMessageActions(chatRoomId: string) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();

  async function timeOut({ texts, minutes: timeoutMinutes }: Timeout, profileId: number, handle: string) {
    const isSure = await confirm({
      title: t(`${texts}.alertTitle`),
      message: t(`${texts}.alertDescription`, { handle }),
      action: t(`${texts}.label`),
    });
    if (!isSure) return;
    const context = { profileId, timeoutMinutes, chatRoomId };
    try {
      await obluneFetch(MuteChatChannelMemberDocument, { input: context })();
      LoggerService.info('[ChannelModeration] User timed out', context);
      showToast({ title: t(`${texts}.success`, { handle }) });
    } catch (error) {
      LoggerService.error('[ChannelModeration] Timeout failed', { error, ...context });
      showToast({ title: t(`${texts}.error`) });
    }
  }

  return (parameters: MessageActionsParameters): MessageAction[] => {
    const actions = availableMessageActions(parameters);
    const { isMyMessage, ownCapabilities, message, dismissOverlay } = parameters;
    const profileId = Number(message.user?.profileId);
    if (isMyMessage || !ownCapabilities.includes('ban-channel-members') || !profileId) return actions;

    const timeouts = TIMEOUTS.map((timeout) => ({
      actionType: timeout.actionType,
      title: t(`${timeout.texts}.label`),
      action() {
        dismissOverlay();
        void timeOut(timeout, profileId, message.user?.name ?? '');
      },
    }));
    return actions.toSpliced(
      actions.findIndex(({ actionType }) => actionType === 'banUser') + 1,
      0,
      ...timeouts,
    );
  };
}
