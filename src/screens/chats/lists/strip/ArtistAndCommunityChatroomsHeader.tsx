import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Loaded } from '#/components/placeholders/Loaded';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useChannelList } from '#/hooks/chats/useChannelList';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openInTab } from '#/navigation/openInTab';
import { hapticFeedback } from '#/platform/haptics';
import type { ChatChannel } from '#/platform/chat/types';
import { PullPastEnd } from '#/platform/pull-past-end';
import {
  ARTIST_AND_COMMUNITY_CHAT_CHANNELS_FILTERS,
  CHANNEL_LIST_OPTIONS,
  CHANNEL_LIST_SORT,
  placeStripRooms,
} from '#/services/chats/channelQueries';
import { ChatroomsStripContextAtom } from '#/states/Chat/chatAtoms';
import { Color } from '#/theme/Color';
import { MAKE_ROOM } from '#/theme/motion';
import {
  ArtistAndCommunityChatroomListItem,
  ROOM_HEIGHT,
  ROOM_PICTURE_SIZE,
} from './ArtistAndCommunityChatroomListItem';

const MOST_ROOMS = 10;
const OVERSCROLL_THRESHOLD = 60;
const QUERY = {
  filters: ARTIST_AND_COMMUNITY_CHAT_CHANNELS_FILTERS(),
  sort: CHANNEL_LIST_SORT,
  options: { ...CHANNEL_LIST_OPTIONS, limit: MOST_ROOMS },
  place: placeStripRooms,
};

const openChatrooms = () => openInTab('Chatrooms');
const openByPulling = () => {
  hapticFeedback('impactHeavy');
  openChatrooms();
};

/** The rooms in which something was written last, above the conversations. */
export function ArtistAndCommunityChatroomsHeader() {
  const { t } = useLocalization();
  const list = useChannelList(QUERY, ChatroomsStripContextAtom);
  const rooms = list.channels.slice(0, MOST_ROOMS);
  const hasRooms = rooms.length > 0 || list.read.isPending;

  return (
    <>
      {hasRooms && (
        <>
          <View style={styles.title}>
            <OBText role="heading" variant="16BoldParagraph">
              {t('chats.tabs.chatrooms')}
            </OBText>
            <PressableOpacity hitSlop={14} onPress={openChatrooms}>
              <OBText variant="14BoldParagraph" color={Color.WHITE_50}>
                {t('components.sectionTitle.button.showAll')}
              </OBText>
            </PressableOpacity>
          </View>
          <View style={rooms.length === 0 && styles.inset}>
            <Loaded
              of={list.read}
              size="section"
              waiting={<WaitingRooms />}
              empty={null}
              failure={{ title: t('chats.chatrooms.errors.loadFailed') }}
            >
              {() => <Rooms rooms={rooms} />}
            </Loaded>
          </View>
        </>
      )}
      <OBText role="heading" variant="16BoldParagraph" style={styles.conversations}>
        {t('chats.tabs.directMessages')}
      </OBText>
    </>
  );
}

const Rooms = ({ rooms }: { rooms: readonly ChatChannel[] }) => (
  <PullPastEnd distance={OVERSCROLL_THRESHOLD} onPull={openByPulling}>
    {(scrolling) => (
      <Animated.FlatList
        itemLayoutAnimation={MAKE_ROOM}
        {...scrolling}
        horizontal
        showsHorizontalScrollIndicator={false}
        data={rooms}
        keyExtractor={({ cid }) => cid}
        renderItem={({ item }) => <ArtistAndCommunityChatroomListItem channel={item} />}
        contentContainerStyle={styles.strip}
      />
    )}
  </PullPastEnd>
);

const WaitingRooms = () => (
  <View style={styles.loading}>
    {Array.from({ length: 6 }, (_, place) => (
      <Skeleton
        key={place}
        width={ROOM_PICTURE_SIZE}
        height={ROOM_PICTURE_SIZE}
        radius={20}
        style={styles.square}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  strip: { gap: 12, minHeight: ROOM_PICTURE_SIZE, paddingHorizontal: 16 },
  inset: { paddingHorizontal: 16 },
  loading: { flexDirection: 'row', gap: 12, height: ROOM_HEIGHT, marginRight: -16, overflow: 'hidden' },
  square: { flexShrink: 0 },
  conversations: { paddingTop: 24, paddingBottom: 8, paddingHorizontal: 16 },
});
