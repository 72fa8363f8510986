import { StackActions } from '@react-navigation/native';

import { LeaveChatChannelDocument } from '#/api/oblune/graphql/generated';
import { ObluneClientErrorType, ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { getTranslation } from '#/localization/translator';
import { AppNavigationRef } from '#/navigation/AppNavigationRef';
import { rememberPlace } from '#/navigation/rememberPlace';
import { alert } from '#/platform/dialogs';
import { confirm } from '#/services/dialogs/confirm';
import { reportFailure } from '#/services/toast/reportFailure';
import { PendingLeaveChannelsMapAtom } from '#/states/Chat/chatAtoms';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import { clearPendingLeaveChannel, markPendingLeaveChannel } from './usePendingLeaveChannels';

interface Leave {
  chatChannelExternalId: string;
  /** How many screens belong to the channel that is left. */
  goBackByScreensCount?: number;
}

const isLastArtist = (error: unknown) =>
  error instanceof ObluneHttpError && error.type === ObluneClientErrorType.ChatChannel_MinimumArtistRequired;

/** Resolves to whether the channel was left; a failure has been reported then. */
async function leaveChannel({ chatChannelExternalId, goBackByScreensCount }: Leave): Promise<boolean> {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom);
  if (profileId === undefined || AppAtomStore.get(PendingLeaveChannelsMapAtom)[chatChannelExternalId])
    return false;
  const isStillThere = rememberPlace();
  markPendingLeaveChannel(chatChannelExternalId);
  try {
    await obluneFetch(LeaveChatChannelDocument, {
      input: { chatRoomId: chatChannelExternalId, profileId },
    })();
  } catch (error) {
    if (isLastArtist(error))
      await alert({
        title: getTranslation('joinedArtistChatChannels.minimumArtistChatChannelsAlert.title'),
        message: getTranslation('joinedArtistChatChannels.minimumArtistChatChannelsAlert.message'),
      });
    else reportFailure('[Chat] A channel could not be left', { error, chatChannelExternalId });
    return false;
  } finally {
    // Somebody may join again, and leave again.
    clearPendingLeaveChannel(chatChannelExternalId);
  }
  // Somebody who has gone elsewhere in the meantime stays there.
  if (goBackByScreensCount && isStillThere())
    AppNavigationRef.dispatch(StackActions.pop(goBackByScreensCount));
  return true;
}

async function showLeaveChannelConfirmation(leave: Leave) {
  const isSure = await confirm({
    title: getTranslation('channel.members.actions.leaveChannel.title'),
    message: getTranslation('channel.members.actions.leaveChannel.message'),
    action: getTranslation('common.leave'),
  });
  return isSure && leaveChannel(leave);
}

/** Deleting a conversation means leaving it. */
async function showDeleteChannelConfirmation({ chatChannelExternalId }: Leave) {
  const isSure = await confirm({
    title: getTranslation('channel.members.actions.deleteChannel.title'),
    message: getTranslation('channel.members.actions.deleteChannel.message'),
    action: getTranslation('common.delete'),
  });
  return isSure && leaveChannel({ chatChannelExternalId });
}

const leaving = { leaveChannel, showLeaveChannelConfirmation, showDeleteChannelConfirmation };
export const useLeaveChatChannel = () => leaving;
