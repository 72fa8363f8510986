import {
  JoinedArtistChatroomItem,
  JoinedArtistChatroomItemSkeleton,
} from '#/components/chats/JoinedArtistChatroomItem';
import { useJoinedArtistChatChannelList } from '#/components/chats/useJoinedArtistChatChannelList';
import { PressableList } from '#/components/lists/PressableList';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { JoinedArtistsProps } from './JoinedArtistChatChannelsScreen';
import { openArtist } from './openArtist';

export function JoinedArtistsPaginatedList({ route, navigation }: JoinedArtistsProps) {
  const { t } = useLocalization();
  const list = useJoinedArtistChatChannelList({ route, navigation });
  return (
    <PressableList
      data={list.data}
      keyExtractor={({ chatChannelExternalId }) => chatChannelExternalId}
      headerProps={{ title: t('joinedArtistChatChannels.title'), count: list.total || undefined }}
      renderItem={(chatChannel) => (
        <JoinedArtistChatroomItem
          chatChannel={chatChannel}
          joined={chatChannel.joined}
          joinChatChannel={list.joinChatChannelOptimistically}
          leaveChatChannel={list.leaveChatChannelOptimistically}
        />
      )}
      onPressItem={openArtist}
      getItemLabel={({ name }) => name}
      of={list}
      EmptyListComponent={<Placeholder glyph="chatBubble" title={t('joinedArtistChatChannels.nobody')} />}
      LoadingItem={JoinedArtistChatroomItemSkeleton}
    />
  );
}
