import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  FlatList,
  PixelRatio,
  StyleSheet,
  View,
  type CellRendererProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { NextPage } from '#/components/lists/NextPage';
import { RowBoundary } from '#/components/lists/RowBoundary';
import { SpokenText } from '#/components/text/SpokenText';
import { useIsInFront } from '#/hooks/app-state/useAppState';
import { createMessageRows, type MessageRow } from '#/hooks/chats/arrangeMessages';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useBusy } from '#/hooks/state/useBusy';
import type { ChatChannel } from '#/platform/chat/types';
import { PUT_AWAY_BY_DRAG } from '#/platform/keyboard';
import { inReadingOrder } from '#/platform/lists/inReadingOrder';
import { MainStyles } from '#/theme/layout';
import { ChannelScrollToBottom } from './ChannelScrollToBottom';
import { useConversation } from './ConversationContext';
import { ChannelMessageSimple } from './message/ChannelMessageSimple';
import { describeMessage } from './message/describeMessage';
import { useRowsInPortions } from './useRowsInPortions';

/** Scrolled this far, the reader has left the newest message. */
const AWAY = 150;

/** Enough to read; the others follow at once. */
const FIRST_ROWS = 7;

/**
 * Empty rows beyond the very first. Whenever new ones come in, a list lets go of as many at its other end for a moment,
 * and somebody may be reading there.
 */
const SPARE_ROWS = Array.from({ length: 20 }, (_, place) => `spare-${place}`);

type Row = MessageRow | string;
const keyOf = (row: Row) => (typeof row === 'string' ? row : row.message.id);
const renderRow = ({ item, index }: { item: Row; index: number }) =>
  typeof item === 'string' ? null : (
    <RowBoundary of={item}>
      <ChannelMessageSimple row={item} isNewest={index === 0} />
    </RowBoundary>
  );

/** An inverted list also reverses the parts of a row. */
const Cell = ({ style, ...props }: CellRendererProps<Row>) => (
  <View {...props} style={[style, styles.cell]} />
);

/** The messages, the newest at the foot. */
export function ChannelMessageList({ me }: { me: string }) {
  const { channel } = useConversation();
  const hasOlder = useChannelState(channel, (state) => state.hasOlderMessages);
  const isRequest = useChannelState(channel, ({ membership }) => membership?.status === 'pending');
  const list = useRef<FlatList<Row>>(null);
  const [isAway, setIsAway] = useState(false);
  const [arrange] = useState(createMessageRows);
  const messages = useChannelState(channel, (state) => state.messages);
  const rows = useRowsInPortions(arrange(messages, me), isAway);
  const { isBusy: isLoadingOlder, run } = useBusy();
  const [hasOlderFailed, setHasOlderFailed] = useState(false);
  const isInFront = useIsInFront();
  const isFocused = useIsFocused() && isInFront;
  // Whoever asks isn't told that the request was read.
  useMarkRead(channel, isFocused && !isAway && !isRequest);
  const [newest] = rows;
  const newestId = newest?.message.id;

  const goToNewest = (animated = true) => list.current?.scrollToOffset({ offset: 0, animated });
  const followOwn = useEffectEvent(() => {
    if (newest?.isMine) goToNewest(false);
  });
  useEffect(() => followOwn(), [newestId]);
  useEffect(() => (isAway ? channel.keepMessages() : undefined), [channel, isAway]);

  const loadOlder = async () => {
    setHasOlderFailed(false);
    await run(() => channel.loadOlderMessages()).catch(() => setHasOlderFailed(true));
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsAway(nativeEvent.contentOffset.y > AWAY);

  return (
    <View style={MainStyles.screen}>
      <FlatList
        ref={list}
        inverted
        {...inReadingOrder}
        data={hasOlder ? rows : [...rows, ...SPARE_ROWS]}
        keyExtractor={keyOf}
        renderItem={renderRow}
        CellRendererComponent={Cell}
        initialNumToRender={FIRST_ROWS}
        // Each batch has the whole list laid out again: few batches, and not too many rows.
        maxToRenderPerBatch={20}
        windowSize={11}
        maintainVisibleContentPosition={KEEP_PLACE}
        {...PUT_AWAY_BY_DRAG}
        keyboardShouldPersistTaps="handled"
        // Any slower, Android leaves out where the list comes to rest.
        scrollEventThrottle={16}
        onScroll={follow}
        // Older ones are drawn before somebody scrolls to them, but not a page after the other.
        onEndReachedThreshold={1}
        onEndReached={() => void loadOlder()}
        ListFooterComponent={
          hasOlder ? (
            <NextPage
              hasNextPage
              isFetchingNextPage={isLoadingOlder}
              isFetchNextPageError={hasOlderFailed}
              fetchNextPage={loadOlder}
            />
          ) : null
        }
        style={MainStyles.screen}
        contentContainerStyle={styles.content}
      />
      <Arrivals newest={newest} />
      <ChannelScrollToBottom showNotification={isAway} onPress={() => goToNewest()} />
    </View>
  );
}

const READ_PAUSE_MS = 1000;

/** Tells the service what is read: at once, but in a busy room not for each message. */
function useMarkRead(channel: ChatChannel, isReading: boolean) {
  const unread = useChannelState(channel, (state) => state.unread);
  const toldAt = useRef(0);
  const tell = useEffectEvent(() => {
    toldAt.current = Date.now();
    channel.markRead().catch(() => undefined);
  });
  useEffect(() => {
    if (!isReading || unread === 0) return;
    const timer = setTimeout(tell, Math.max(0, toldAt.current + READ_PAUSE_MS - Date.now()));
    return () => clearTimeout(timer);
  }, [channel, isReading, unread]);
  // What came last was read as well.
  useEffect(() => (isReading ? () => tell() : undefined), [channel, isReading]);
}

/** Says what others write while the conversation is open; seen by nobody. */
function Arrivals({ newest }: { newest?: MessageRow }) {
  const { channel } = useConversation();
  const latest = useChannelState(channel, (state) => state.last_message_at);
  const [before] = useState(latest);
  // Once the latest has been taken back, the newest is one that was there already.
  const isArrival = newest && !newest.isMine && latest !== before && newest.message.created_at === latest;
  return <SpokenText>{isArrival ? describeMessage(newest.message) : ''}</SpokenText>;
}

/** New messages don't move what somebody further up is reading. Android counts in pixels. */
const KEEP_PLACE = {
  minIndexForVisible: 0,
  autoscrollToTopThreshold: PixelRatio.getPixelSizeForLayoutSize(AWAY),
};

const styles = StyleSheet.create({
  cell: { flexDirection: 'column' },
  // The list is inverted.
  content: { flexGrow: 1, paddingTop: 8, paddingBottom: 8 },
});
