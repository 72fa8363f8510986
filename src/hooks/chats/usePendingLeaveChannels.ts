import { useAtomValue } from 'jotai';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { PendingLeaveChannelsMapAtom } from '#/states/Chat/chatAtoms';

export const markPendingLeaveChannel = (chatChannelExternalId: string) =>
  AppAtomStore.set(PendingLeaveChannelsMapAtom, (map) => ({ ...map, [chatChannelExternalId]: true }));

/** A channel that isn't marked leaves the map as it is. */
export const clearPendingLeaveChannel = (chatChannelExternalId: string) =>
  AppAtomStore.set(PendingLeaveChannelsMapAtom, (map) => {
    if (!map[chatChannelExternalId]) return map;
    const { [chatChannelExternalId]: _left, ...others } = map;
    return others;
  });

/** The channels that are being left right now. */
export function usePendingLeaveChannels() {
  const pendingLeaveChannelsMap = useAtomValue(PendingLeaveChannelsMapAtom);
  return {
    pendingLeaveChannelsMap,
    markPendingLeaveChannel,
    clearPendingLeaveChannel,
    isPendingLeaveChannel: (chatChannelExternalId: string) =>
      pendingLeaveChannelsMap[chatChannelExternalId] === true,
  };
}
