import { useRef, useState, type PropsWithChildren } from 'react';

import { Avatar } from '#/components/avatars/Avatar';
import { FriendOrUnfriendActionItem } from '#/components/friends/FriendOrUnfriendActionItem';
import { BlockOrUnblockActionItem } from '#/components/profiles/BlockOrUnblockActionItem';
import { ReportActionItem } from '#/components/profiles/ReportActionItem';
import { ActionSheet, type ActionSheetHandle } from '#/components/sheets/ActionSheet';
import { OBFastText } from '#/components/text/OBFastText';
import { useLeaveChatChannel } from '#/hooks/chats/useLeaveChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useChange } from '#/hooks/query/useChange';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { unformatHandle } from '#/transformers/formatting/names';
import { ChannelActionsContext, type ChannelActionsData } from '../rows/ChannelActionsContext';

/** Gives the rows inside it a menu that a long press opens. */
export function WithChannelActions({ children }: PropsWithChildren) {
  const { t } = useLocalization();
  const sheet = useRef<ActionSheetHandle<ChannelActionsData>>(null);
  const latest = useRef<ChannelActionsData>(null);
  const open = (data: ChannelActionsData) => {
    latest.current = data;
    sheet.current?.present(data);
  };
  // A late answer to one chat's menu leaves another's open.
  const closeFor = (data: ChannelActionsData) => () => {
    if (latest.current === data) sheet.current?.close();
  };
  return (
    <ChannelActionsContext value={open}>
      {children}
      <ActionSheet<ChannelActionsData> bottomSheetRef={sheet} label={t('labels.chatOptions')}>
        {({ data }) => data && <ActionSheetInner {...data} close={closeFor(data)} />}
      </ActionSheet>
    </ChannelActionsContext>
  );
}

interface InnerProps extends ChannelActionsData {
  close(): void;
}

function ActionSheetInner({ channel, member, name, close }: InnerProps) {
  const { t } = useLocalization();
  const { showLeaveChannelConfirmation, showDeleteChannelConfirmation } = useLeaveChatChannel();
  const { channel_type, image, avatarColourMix } = channel.data;
  const chatChannelExternalId = channel.id;
  const handle = unformatHandle(member?.handle ?? '');
  const profileId = member?.profileId || undefined;
  const isPrivate = channel_type === ChannelType.Private;
  const leave = isPrivate ? showDeleteChannelConfirmation : showLeaveChannelConfirmation;

  return (
    <ActionSheet.Container>
      <ActionSheet.Card>
        <ActionSheet.Header>
          <Avatar
            size={48}
            imageAvatarProps={{ src: image ?? member?.picture }}
            letterAvatarProps={{
              text: name,
              fontSize: 20,
              avatarColourMix: avatarColourMix ?? member?.avatarColourMix ?? 1,
            }}
          />
          <OBFastText variant="14BoldParagraph" numberOfLines={1}>
            {name}
          </OBFastText>
        </ActionSheet.Header>
        {handle && profileId && (
          <FriendOrUnfriendActionItem profileId={profileId} source="chat_action_sheet" />
        )}
        <ActionSheet.Item
          destructive
          label={t(`chats.channelActions.${isPrivate ? 'delete' : 'leave'}`)}
          onPress={() => void leave({ chatChannelExternalId })}
        />
        {handle && profileId && (
          <BlockOrUnblockActionItem
            handle={handle}
            profileId={profileId}
            chatChannelExternalId={chatChannelExternalId}
          />
        )}
        {handle && <ReportActionItem handle={handle} />}
        <PinChannelActionItem channel={channel} close={close} />
      </ActionSheet.Card>
    </ActionSheet.Container>
  );
}

function PinChannelActionItem({ channel, close }: Pick<InnerProps, 'channel' | 'close'>) {
  const { t } = useLocalization();
  // As it was when the sheet opened: a second tap doesn't undo the first.
  const [isPinned] = useState(!!channel.state.membership?.pinned_at);

  const [togglePin, isToggling] = useChange(() => ({
    of: `pin of ${channel.cid}`,
    input: { isPinned },
    send: () => (isPinned ? channel.unpin() : channel.pin()),
    isRepeatable: true,
  }));
  return (
    <ActionSheet.Item
      label={t(`chats.channelActions.${isPinned ? 'unpin' : 'pin'}`)}
      staysOpen
      disabled={isToggling}
      onPress={() => void togglePin().then(close, () => {})}
    />
  );
}
