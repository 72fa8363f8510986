import { useBottomSheet } from '#/hooks/sheets/useBottomSheet';
import { ChannelMemberActionsModal, type MemberActionsOf } from './ChannelMemberActionsModal';

/** The sheet with what a member can do with a room. */
export function useChannelMemberActionsModal() {
  const { openBottomSheet, closeBottomSheet } = useBottomSheet();
  return {
    openActionsModal(channel: MemberActionsOf) {
      if (!channel.chatChannelExternalId) return;
      openBottomSheet(<ChannelMemberActionsModal {...channel} onDismiss={closeBottomSheet} />, {
        label: channel.channelName,
        rounded: false,
        showHandle: false,
      });
    },
    closeActionsModal: () => closeBottomSheet(),
  };
}
