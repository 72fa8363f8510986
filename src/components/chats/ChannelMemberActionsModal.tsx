import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { OBText } from '#/components/text/OBText';
import { useLeaveChatChannel } from '#/hooks/chats/useLeaveChatChannel';
import { useShareChatChannel } from '#/hooks/chats/useShareChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { Color } from '#/theme/Color';

export interface MemberActionsOf {
  chatChannelExternalId: string;
  channelName: string;
  channelImage?: string | null;
}

interface Props extends MemberActionsOf {
  /** Closes the sheet; `then` follows once it is gone. */
  onDismiss(then?: () => void): void;
}

export function ChannelMemberActionsModal({ onDismiss, ...channel }: Props) {
  const { t } = useLocalization();
  const shareChatChannel = useShareChatChannel();
  const { showLeaveChannelConfirmation } = useLeaveChatChannel();
  const paddingBottom = useFormSheetBottomPadding();
  const { chatChannelExternalId } = channel;
  const rows: [IconName, string, string, () => void][] = [
    [
      'sendMessage',
      Color.WHITE_95_SOLID,
      t('channel.members.actions.shareChannel.label'),
      () => shareChatChannel({ ...channel, sourceScreen: 'members-list' }),
    ],
    [
      'door',
      Color.ERROR_RED_LIGHT,
      t('channel.members.actions.leaveChannel.label'),
      () => void showLeaveChannelConfirmation({ chatChannelExternalId }),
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 14 },
});
