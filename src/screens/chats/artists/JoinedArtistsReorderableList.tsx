import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import {
  JoinedArtistChatroomItem,
  JoinedArtistChatroomItemSkeleton,
} from '#/components/chats/JoinedArtistChatroomItem';
import { useJoinedArtistChatChannelList } from '#/components/chats/useJoinedArtistChatChannelList';
import { HeaderSaveButton } from '#/components/header/HeaderSaveButton';
import { SectionTitle } from '#/components/header/SectionTitle';
import { Icon } from '#/components/icons/Icon';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { SortableGrid } from '#/components/sortable-grid/SortableGrid';
import { OBText } from '#/components/text/OBText';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { ArtistSearchInput, ArtistSearchResults, useArtistSearch } from './ArtistSearch';
import type { JoinedArtistsProps } from './JoinedArtistChatChannelsScreen';
import { openArtist } from './openArtist';

/** More than these can't be put in order. */
const MOST_ARTISTS = 100;
const SCROLL_EDGE = 100;
const keyOf = ({ chatChannelExternalId }: ChatChannel) => chatChannelExternalId;

/** One's own favourite artists: to put in order, to leave, and to find by searching. */
export function JoinedArtistsReorderableList({ route, navigation }: JoinedArtistsProps) {
  const { t } = useLocalization();
  const list = useJoinedArtistChatChannelList({ route, navigation, take: MOST_ARTISTS });
  const { isSaving, saveChangePositions, scrollableRef } = list;
  const search = useArtistSearch();
  const paddingBottom = useContentBottomPadding();

  const save = useEffectEvent(() => void saveChangePositions());
  useEffect(() => {
    const button = <HeaderSaveButton save={() => save()} saving={isSaving} />;
    navigation.setOptions({ headerRight: () => button });
  }, [navigation, isSaving]);

  return (
    <View style={MainStyles.screen}>
      <ArtistSearchInput
        value={search.searchText}
        onChangeText={search.setSearchText}
        placeholder={t('joinedArtistChatChannels.searchPlaceholder')}
      />
      {search.searchText ? (
        <ArtistSearchResults
          {...search}
          onJoin={list.joinChatChannelOptimistically}
          onLeave={list.leaveChatChannelOptimistically}
        />
      ) : (
        <Animated.ScrollView
          ref={scrollableRef}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom }}
        >
          <View style={styles.title}>
            <SectionTitle title={t('favoriteArtists.title')} count={list.total || undefined} />
            <View style={styles.hint}>
              <Icon name="infoCircle" size={16} color={Color.WHITE_50} />
              <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
                {t('favoriteArtists.description')}
              </OBText>
            </View>
          </View>
          <Loaded
            of={list}
            size="list"
            waiting={<WaitingRows row={JoinedArtistChatroomItemSkeleton} />}
            empty={<Placeholder glyph="chatBubble" title={t('joinedArtistChatChannels.nobody')} />}
          >
            {(rooms) => (
              <SortableGrid
                columns={1}
                data={rooms}
                keyExtractor={keyOf}
                scrollableRef={scrollableRef}
                autoScrollActivationOffset={SCROLL_EDGE}
                onDragEnd={({ data }) => list.keepOrder(data)}
                renderItem={({ item }) => (
                  <View style={styles.row}>
                    <JoinedArtistChatroomItem
                      isReorderable
                      chatChannel={item}
                      joined={item.joined}
                      joinChatChannel={list.joinChatChannelOptimistically}
                      leaveChatChannel={list.leaveChatChannelOptimistically}
                      onPress={() => openArtist(item)}
                    />
                  </View>
                )}
              />
            )}
          </Loaded>
        </Animated.ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  /** While it is dragged, it covers the others. */
  row: { backgroundColor: Color.BLACK_90_SOLID },
  title: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 12 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: -8 },
});
