import { useState } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import { Placeholder } from '#/components/placeholders/Placeholder';
import { useScrollToTopRef } from '#/hooks/lists/useScrollToTopRef';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ChatChannel } from '#/platform/chat/types';
import {
  ARTIST_AND_COMMUNITY_CHAT_CHANNELS_FILTERS,
  PINNED_FIRST_THEN_LAST_MSG,
  placeChatrooms,
  placeFoundChatrooms,
} from '#/services/chats/channelQueries';
import { ChatroomsChannelsContextAtom } from '#/states/Chat/chatAtoms';
import { MainStyles } from '#/theme/layout';
import { WithChannelActions } from './actions/ChannelActionSheet';
import { ChannelListBlastButton } from './ChannelListBlastButton';
import { ChatroomSearchEmptyState, ChatroomSearchBar } from './ChatroomSearchBar';
import { ChatsTabList } from './ChatsTabList';

/** The artists' rooms and community channels that the person has joined. */
export function ChatroomsScreen() {
  const { t } = useLocalization();
  const [searchText, setSearchText] = useState('');
  const listRef = useScrollToTopRef<FlatList<ChatChannel>>();
  return (
    <WithChannelActions>
      <View style={MainStyles.screen}>
        <ChannelListBlastButton />
        <ChatroomSearchBar value={searchText} onChangeText={setSearchText} containerStyle={styles.search} />
        <ChatsTabList
          ref={listRef}
          filters={ARTIST_AND_COMMUNITY_CHAT_CHANNELS_FILTERS(searchText)}
          sort={PINNED_FIRST_THEN_LAST_MSG}
          eventHandlers={searchText.trim() ? placeFoundChatrooms : placeChatrooms}
          Empty={
            searchText ? (
              <ChatroomSearchEmptyState query={searchText} />
            ) : (
              <Placeholder
                glyph="chatBubble"
                title={t('chats.chatrooms.empty.title')}
                subtitle={t('chats.chatrooms.empty.description')}
              />
            )
          }
          holder={ChatroomsChannelsContextAtom}
          listProps={{ contentContainerStyle: { paddingTop: 8 } }}
        />
      </View>
    </WithChannelActions>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: 16, marginVertical: 8 },
});
