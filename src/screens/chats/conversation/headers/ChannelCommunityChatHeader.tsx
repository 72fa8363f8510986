import { useRef } from 'react';
import { View } from 'react-native';

import { ReconnectingLoader } from '#/components/chats/ReconnectingLoader';
import { IconButton } from '#/components/icons/IconButton';
import type { ActionSheetHandle } from '#/components/sheets/ActionSheet';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openInTab } from '#/navigation/openInTab';
import { keyboard } from '#/platform/keyboard';
import { Color } from '#/theme/Color';
import type { ChannelHeaderProps } from './ChannelHeader';
import { CommunityChatChannelActionSheet } from './CommunityChatChannelActionSheet';
import { HeaderRow } from './HeaderRow';
import { RoomAvatar } from './RoomAvatar';
import { useRoomHeader } from './useRoomHeader';

export function ChannelCommunityChatHeader({ channel, preview, back }: ChannelHeaderProps) {
  const { t } = useLocalization();
  const { members, ...room } = useRoomHeader({ channel, preview });
  const menu = useRef<ActionSheetHandle>(null);
  const canEditChatroom = useChannelState(
    channel,
    ({ membership }) => membership?.channel_role === 'channel_moderator',
  );
  const openMenu = () => {
    keyboard.dismiss();
    menu.current?.present();
  };
  return (
    <View>
      <HeaderRow
        picture={<RoomAvatar {...room} />}
        name={room.name}
        subtitle={members}
        back={back}
        onPress={() => channel && openInTab('CommunityChannelMembers', { chatChannelExternalId: channel.id })}
        menu={
          <IconButton
            icon="profile3Dots"
            size={17}
            color={Color.WHITE_50}
            accessibilityLabel={t('labels.chatroomOptions')}
            onPress={openMenu}
          />
        }
      />
      <ReconnectingLoader position="bottom" />
      <CommunityChatChannelActionSheet
        sheetRef={menu}
        chatChannelExternalId={channel?.id ?? ''}
        channelName={room.name}
        channelImage={room.picture}
        canEditChatroom={canEditChatroom ?? false}
      />
    </View>
  );
}
