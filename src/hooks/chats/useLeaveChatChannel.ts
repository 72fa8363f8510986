import { LeaveChatChannelDocument } from '#/api/oblune/graphql/generated';
import { ObluneClientErrorType, ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { getTranslation } from '#/localization/translator';
import { alert } from '#/platform/dialogs';
import { change, operation } from '#/services/changes/change';
import { confirm } from '#/services/dialogs/confirm';
import { PendingLeaveChannelsMapAtom } from '#/states/Chat/chatAtoms';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import { closeChannel } from './closeChannel';
import { refreshMembership, showMembership } from './roomMembership';
import { clearPendingLeaveChannel, markPendingLeaveChannel } from './usePendingLeaveChannels';

interface Leave {
  chatChannelExternalId: string;
}

const isLastArtist = (error: unknown) =>
  error instanceof ObluneHttpError && error.type === ObluneClientErrorType.ChatChannel_MinimumArtistRequired;

/** Resolves to whether the channel was left; a failure has been reported then. */
async function leaveChannel({ chatChannelExternalId: chatRoomId }: Leave): Promise<boolean> {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom);
  if (profileId === undefined || AppAtomStore.get(PendingLeaveChannelsMapAtom)[chatRoomId]) return false;
  markPendingLeaveChannel(chatRoomId);
  try {
    await change({
      of: `membership of ${chatRoomId}`,
      ...operation(LeaveChatChannelDocument, { input: { chatRoomId, profileId } }),
      isRepeatable: true,
      show: showMembership(chatRoomId, false),
      refresh: refreshMembership,
      failure: (error) => (isLastArtist(error) ? null : undefined),
    });
    closeChannel(chatRoomId);
    return true;
  } catch (error) {
    if (isLastArtist(error))
      await alert({
        title: getTranslation('joinedArtistChatChannels.minimumArtistChatChannelsAlert.title'),
        message: getTranslation('joinedArtistChatChannels.minimumArtistChatChannelsAlert.message'),
      });
    return false;
  } finally {
    // Somebody may join again, and leave again.
    clearPendingLeaveChannel(chatRoomId);
  }
}

/** Deleting a conversation means leaving it. */
const askBefore = (action: 'leave' | 'delete') => async (leave: Leave) => {
  const isSure = await confirm({
    title: getTranslation(`channel.members.actions.${action}Channel.title`),
    message: getTranslation(`channel.members.actions.${action}Channel.message`),
    action: getTranslation(`common.${action}`),
  });
  return isSure && leaveChannel(leave);
};

const leaving = {
  leaveChannel,
  showLeaveChannelConfirmation: askBefore('leave'),
  showDeleteChannelConfirmation: askBefore('delete'),
};
export const useLeaveChatChannel = () => leaving;
