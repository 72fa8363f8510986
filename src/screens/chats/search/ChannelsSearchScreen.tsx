import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChatChannelList, type ChannelRowProps } from '#/components/chats/ChatChannelList';
import { BackButton } from '#/components/header/BackButton';
import type { ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { useChatPartner } from '#/hooks/chats/useChatPartner';
import { useTextInputAutoFocusOnTransitionEnd } from '#/hooks/inputs/useTextInputAutoFocusOnTransitionEnd';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import {
  CHANNEL_LIST_SORT,
  placeSearchResults,
  PRIVATE_CHAT_CHANNELS_SEARCH_FILTERS,
} from '#/services/chats/channelQueries';
import { MainStyles } from '#/theme/layout';
import { getPartnerName, getPartnerPreview, PartnerPicture } from '../lists/rows/PartnerPicture';
import { PreviewFrame } from '../lists/rows/PreviewFrame';
import { ChatroomSearchEmptyState, ChatroomSearchBar } from '../lists/ChatroomSearchBar';

/** Finds the person's own conversations by whom they are with. */
export function ChannelsSearchScreen() {
  const { top, bottom } = useVerticalInsets();
  const [searchText, setSearchText] = useState('');
  const { inputRef } = useTextInputAutoFocusOnTransitionEnd<ObluneTextInputHandle>();
  return (
    <View style={[MainStyles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <BackButton />
        <ChatroomSearchBar
          inputRef={inputRef}
          value={searchText}
          onChangeText={setSearchText}
          containerStyle={styles.field}
        />
      </View>
      <ChatChannelList
        filters={PRIVATE_CHAT_CHANNELS_SEARCH_FILTERS(searchText)}
        sort={CHANNEL_LIST_SORT}
        eventHandlers={placeSearchResults}
        Row={ChannelsSearchPreview}
        Empty={<ChatroomSearchEmptyState query={searchText} />}
        listProps={{
          refreshControl: undefined,
          contentContainerStyle: { paddingBottom: bottom },
        }}
      />
    </View>
  );
}

function ChannelsSearchPreview({ channel }: ChannelRowProps) {
  const user = useChatPartner(channel)?.user;
  return (
    <PreviewFrame
      channel={channel}
      name={getPartnerName(user)}
      picture={<PartnerPicture user={user} />}
      preview={getPartnerPreview(user)}
    />
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingRight: 16 },
  field: { flex: 1 },
});
