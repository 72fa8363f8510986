import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type FlatList, type LayoutChangeEvent, type ViewStyle } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { OBText } from '#/components/text/OBText';
import { useScrollToTopRef } from '#/hooks/lists/useScrollToTopRef';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openOverTabs } from '#/navigation/openOverTabs';
import type { ChatChannel } from '#/platform/chat/types';
import { useFrame } from '#/platform/frame';
import {
  PINNED_FIRST_THEN_LAST_MSG,
  placeMessages,
  PRIVATE_CHAT_CHANNELS_FILTERS,
} from '#/services/chats/channelQueries';
import { MessagesChannelsContextAtom } from '#/states/Chat/chatAtoms';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { WithChannelActions } from './actions/ChannelActionSheet';
import { ChannelListBlastButton } from './ChannelListBlastButton';
import { ChatsTabList } from './ChatsTabList';
import { ArtistAndCommunityChatroomsHeader } from './strip/ArtistAndCommunityChatroomsHeader';

const CHANNELS_SEARCH_BAR_HEIGHT = 56;

/** The list starts just below the search field, which a pull brings into view. */
function useStartBelowSearch(list: React.RefObject<FlatList<ChatChannel> | null>) {
  // Until the list is measured, it counts as high as the screen, so that it can start there at once.
  const [height, setHeight] = useState(useFrame().height);
  const hasStarted = useRef(false);
  const start = () => list.current?.scrollToOffset({ offset: CHANNELS_SEARCH_BAR_HEIGHT, animated: false });
  useLayoutEffect(start, [list]);
  return {
    minHeight: height + CHANNELS_SEARCH_BAR_HEIGHT,
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      setHeight(nativeEvent.layout.height);
      if (!hasStarted.current) start();
      hasStarted.current = true;
    },
  };
}

/** The conversations with other people, under the rooms that the person has joined. */
export function MessagesScreen() {
  const { t } = useLocalization();
  const listRef = useScrollToTopRef<FlatList<ChatChannel>>();
  const { minHeight, ...start } = useStartBelowSearch(listRef);
  return (
    <WithChannelActions>
      <View style={MainStyles.screen}>
        <ChannelListBlastButton />
        <ChatsTabList
          ref={listRef}
          filters={PRIVATE_CHAT_CHANNELS_FILTERS}
          sort={PINNED_FIRST_THEN_LAST_MSG}
          eventHandlers={placeMessages}
          Empty={
            <Placeholder
              glyph="chatBubble"
              title={t('chats.empty.title')}
              subtitle={t('chats.empty.description')}
            />
          }
          holder={MessagesChannelsContextAtom}
          listProps={{
            ...start,
            ListHeaderComponent: MessagesHeader,
            showsVerticalScrollIndicator: false,
            style: styles.list,
            contentContainerStyle: { minHeight },
          }}
        />
      </View>
    </WithChannelActions>
  );
}

const MessagesHeader = () => (
  <>
    <ChannelsSearchBar />
    <ArtistAndCommunityChatroomsHeader />
  </>
);

function ChannelsSearchBar() {
  const { t } = useLocalization();
  const label = t('chats.channelsSearch.placeholder');
  return (
    <View style={styles.search}>
      <PressableHighlight
        aria-label={label}
        highlightColor={Color.WHITE_7}
        onPress={() => openOverTabs('ChannelsSearch')}
        style={styles.field}
      >
        <Icon name="search" size={20} color={Color.WHITE_95_SOLID} />
        <OBText color={Color.WHITE_50}>{label}</OBText>
      </PressableHighlight>
    </View>
  );
}

const styles = StyleSheet.create({
  // The browser would scroll back to the search when there are no rooms after all.
  list: { overflowAnchor: 'none' } as ViewStyle,
  search: { height: CHANNELS_SEARCH_BAR_HEIGHT, justifyContent: 'center', paddingHorizontal: 16 },
  field: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 30,
    backgroundColor: Color.WHITE_10,
  },
});
