import type { ComponentProps } from 'react';

import { useFloatingBottomButtonHeight } from '#/components/buttons/FloatingBottomButton';
import { ChatChannelList, type ChannelRowProps } from '#/components/chats/ChatChannelList';
import { FootFade } from '#/components/navigation/FootFade';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useBusy } from '#/hooks/state/useBusy';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { refetchUnreadChatCounts } from '#/services/chats/chatSession';
import {
  ChatroomsChannelsContextAtom,
  ChatroomsStripContextAtom,
  MessageRequestsChannelsContextAtom,
  MessagesChannelsContextAtom,
} from '#/states/Chat/chatAtoms';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { ChatroomPreviewRow } from './rows/ChatroomPreviewRow';
import { DirectMessagesPreview } from './rows/DirectMessagesPreview';
import { PreviewSkeleton } from './rows/PreviewSkeleton';

const HOLDERS = [
  MessagesChannelsContextAtom,
  MessageRequestsChannelsContextAtom,
  ChatroomsChannelsContextAtom,
  ChatroomsStripContextAtom,
];

/** Reloads everything in the chats tab, after a pull on any of its lists. */
function useRefreshChatsTabData() {
  const profileId = useActiveProfileId();
  const { isBusy, run } = useBusy();

  const refreshChatsTabData = async () => {
    try {
      await Promise.all([
        queryClient.refetchQueries({ queryKey: [InvalidateQueryKeys.GetUnmessagedFriends, { profileId }] }),
        refetchUnreadChatCounts(),
        ...HOLDERS.map((holder) => AppAtomStore.get(holder)?.reloadList()),
      ]);
    } catch (error) {
      LoggerService.warn('Failed to refresh chats tab data', { error });
    }
  };
  return { isRefreshing: isBusy, refreshChatsTabData: () => run(refreshChatsTabData) };
}

const PreviewRow = (props: ChannelRowProps) =>
  props.channel.data.channel_type === ChannelType.Private ? (
    <DirectMessagesPreview {...props} />
  ) : (
    <ChatroomPreviewRow {...props} />
  );

type Props = Omit<ComponentProps<typeof ChatChannelList>, 'Row' | 'Skeleton' | 'onRefresh' | 'isRefreshing'>;

/** One of the tab's lists, with room for the button that floats over its end. */
export function ChatsTabList({ listProps, ...props }: Props) {
  const { isRefreshing, refreshChatsTabData } = useRefreshChatsTabData();
  const { adjustedFloatingBottomButtonHeight: paddingBottom } = useFloatingBottomButtonHeight();
  return (
    <>
      <ChatChannelList
        {...props}
        Row={PreviewRow}
        Skeleton={PreviewSkeleton}
        onRefresh={refreshChatsTabData}
        isRefreshing={isRefreshing}
        listProps={{
          ...listProps,
          contentContainerStyle: [listProps?.contentContainerStyle, { paddingBottom }],
        }}
      />
      <FootFade />
    </>
  );
}
