import { StyleSheet, View } from 'react-native';

import { BackButton } from '#/components/header/BackButton';
import { HeaderFrame } from '#/components/header/HeaderFrame';
import { Icon, type IconName } from '#/components/icons/Icon';
import { IconButton } from '#/components/icons/IconButton';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { OBText } from '#/components/text/OBText';
import { useLeaveChatChannel } from '#/hooks/chats/useLeaveChatChannel';
import { useShareChatChannel } from '#/hooks/chats/useShareChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBottomSheet } from '#/hooks/sheets/useBottomSheet';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { Color } from '#/theme/Color';

interface Room {
  chatChannelExternalId: string;
  channelName: string;
  channelImage?: string | null;
}

interface ActionsProps extends Room {
  /** Closes the sheet; `then` follows once it is gone. */
  onDismiss(then?: () => void): void;
}

function ChannelMemberActionsModal({ onDismiss, ...room }: ActionsProps) {
  const { t } = useLocalization();
  const shareChatChannel = useShareChatChannel();
  const { showLeaveChannelConfirmation } = useLeaveChatChannel();
  const paddingBottom = useFormSheetBottomPadding();
  const rows: [IconName, string, string, () => void][] = [
    [
      'sendMessage',
      Color.WHITE_95_SOLID,
      t('channel.members.actions.shareChannel.label'),
      () => shareChatChannel({ ...room, sourceScreen: 'members-list' }),
    ],
    [
      'door',
      Color.ERROR_RED_LIGHT,
      t('channel.members.actions.leaveChannel.label'),
      () => void showLeaveChannelConfirmation(room),
    ],
  ];
  return (
    <View style={{ paddingTop: 12, paddingBottom }}>
      {rows.map(([icon, color, label, act]) => (
        <PressableHighlight key={label} onPress={() => onDismiss(act)} style={styles.row}>
          <Icon name={icon} size={20} color={color} />
          <OBText variant="14BoldParagraph" color={color}>
            {label}
          </OBText>
        </PressableHighlight>
      ))}
    </View>
  );
}

function useChannelMemberActionsModal() {
  const { openBottomSheet, closeBottomSheet } = useBottomSheet();
  return {
    openActionsModal(room: Room) {
      if (!room.chatChannelExternalId) return;
      openBottomSheet(<ChannelMemberActionsModal {...room} onDismiss={closeBottomSheet} />, {
        label: room.channelName,
        rounded: false,
        showHandle: false,
      });
    },
    closeActionsModal: () => closeBottomSheet(),
  };
}

/** Above a list of members: the room's name, and what can be done with the room. */
export function ChannelMembersHeader(room: Room) {
  const { t } = useLocalization();
  const { openActionsModal } = useChannelMemberActionsModal();
  return (
    <HeaderFrame
      left={<BackButton />}
      title={room.channelName}
      right={
        <IconButton
          icon="profile3Dots"
          size={17}
          accessibilityLabel={t('labels.shareOrLeave')}
          style={{ paddingRight: 16 }}
          onPress={() => openActionsModal(room)}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 14 },
});
