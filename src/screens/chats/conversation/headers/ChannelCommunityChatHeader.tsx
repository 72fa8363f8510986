import { useRef } from 'react';

import { IconButton } from '#/components/icons/IconButton';
import type { ActionSheetHandle } from '#/components/sheets/ActionSheet';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openInTab } from '#/navigation/openInTab';
import { keyboard } from '#/platform/keyboard';
import { Color } from '#/theme/Color';
import type { ChannelHeaderProps } from './ChannelHeader';
import { CommunityChatChannelActionSheet } from './CommunityChatChannelActionSheet';
import { RoomHeader } from './RoomHeader';

export function ChannelCommunityChatHeader(props: ChannelHeaderProps) {
  const { channel } = props;
  const { t } = useLocalization();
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
    <RoomHeader
      {...props}
      openMembers={(chatChannelExternalId) => openInTab('CommunityChannelMembers', { chatChannelExternalId })}
      menu={
        <IconButton
          icon="profile3Dots"
          size={17}
          color={Color.WHITE_50}
          accessibilityLabel={t('labels.chatroomOptions')}
          onPress={openMenu}
        />
      }
    >
      {({ name, picture }) => (
        <CommunityChatChannelActionSheet
          sheetRef={menu}
          chatChannelExternalId={channel?.id ?? ''}
          channelName={name}
          channelImage={picture}
          canEditChatroom={canEditChatroom ?? false}
        />
      )}
    </RoomHeader>
  );
}
