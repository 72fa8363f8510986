import type { RefObject } from 'react';

import { ActionSheet, type ActionSheetHandle } from '#/components/sheets/ActionSheet';
import { useShareChatChannel } from '#/hooks/chats/useShareChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openOverTabs } from '#/navigation/openOverTabs';

interface Props {
  sheetRef: RefObject<ActionSheetHandle | null>;
  /** Empty until the channel has loaded. */
  chatChannelExternalId: string;
  channelName: string;
  channelImage?: string | null;
  canEditChatroom: boolean;
}

export function CommunityChatChannelActionSheet({
  sheetRef,
  chatChannelExternalId,
  channelName,
  channelImage,
  canEditChatroom,
}: Props) {
  const { t } = useLocalization();
  const shareChatChannel = useShareChatChannel();
  const edit = () => openOverTabs('UpdateCommunityChatChannel', { chatChannelExternalId });
  const share = () =>
    shareChatChannel({ chatChannelExternalId, channelName, channelImage, sourceScreen: 'channel' });
  return (
    <ActionSheet bottomSheetRef={sheetRef} label={channelName}>
      <ActionSheet.Container>
        <ActionSheet.Card>
          {canEditChatroom && <ActionSheet.Item label={t('channel.header.editChatroom')} onPress={edit} />}
          <ActionSheet.Item
            label={t('channel.header.shareLink')}
            disabled={!chatChannelExternalId}
            onPress={share}
          />
        </ActionSheet.Card>
      </ActionSheet.Container>
    </ActionSheet>
  );
}
