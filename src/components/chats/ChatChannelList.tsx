import type { PrimitiveAtom } from 'jotai';
import { useEffect, useImperativeHandle, useRef, type ComponentType, type Ref } from 'react';
import { StyleSheet, type FlatList, type FlatListProps } from 'react-native';
import Animated from 'react-native-reanimated';

import { ListSpinner } from '#/components/lists/ListSpinner';
import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { renderPart, type ListPart } from '#/components/lists/renderPart';
import { RowBoundary } from '#/components/lists/RowBoundary';
import { Loaded } from '#/components/placeholders/Loaded';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { useChannelList } from '#/hooks/chats/useChannelList';
import { useChannelState, useShownChannels } from '#/hooks/chats/useChannelState';
import type { PlaceChannel } from '#/platform/chat/createChannelList';
import type { ChatChannel, ChatMessage, Filters, Sort } from '#/platform/chat/types';
import { PUT_AWAY_BY_DRAG } from '#/platform/keyboard';
import { CHANNEL_LIST_OPTIONS } from '#/services/chats/channelQueries';
import type { ChannelsContext } from '#/states/Chat/chatAtoms';
import { MAKE_ROOM } from '#/theme/motion';

export interface ChannelRowProps {
  channel: ChatChannel;
  lastMessage?: ChatMessage;
  unread: number;
}

interface Props {
  filters: Filters;
  sort?: Sort;
  Row: ComponentType<ChannelRowProps>;
  /** The placeholder of a row; without it the list is blank while it loads. */
  Skeleton?: ComponentType;
  Empty: ListPart;
  /** Leaves out what the query can't tell apart. */
  isShown?(channel: ChatChannel): boolean;
  /** Where a channel goes when something happens in it; see the rules in channelQueries. */
  eventHandlers?: PlaceChannel;
  /** Lets others see and reload the list. */
  holder?: PrimitiveAtom<ChannelsContext | undefined>;
  /** What a pull reloads besides the list. */
  onRefresh?(): Promise<unknown>;
  isRefreshing?: boolean;
  ref?: Ref<FlatList<ChatChannel>>;
  listProps?: Partial<Omit<FlatListProps<ChatChannel>, 'data' | 'renderItem' | 'CellRendererComponent'>>;
}

const DEFAULT_FLAT_LIST_PROPS = {
  initialNumToRender: 10,
  maxToRenderPerBatch: 10,
  windowSize: 5,
  scrollEventThrottle: 16,
  onEndReachedThreshold: 0.6,
  ...PUT_AWAY_BY_DRAG,
  keyboardShouldPersistTaps: 'handled',
} as const;

const leaveAsItIs: PlaceChannel = () => null;
const keyOf = ({ cid }: ChatChannel) => cid;

/**
 * Any list of channels: it loads, pages, stays in order while others write, and says so when it can't load.
 */
export function ChatChannelList({
  filters,
  sort,
  Row,
  Skeleton,
  Empty,
  isShown,
  eventHandlers = leaveAsItIs,
  holder,
  onRefresh,
  isRefreshing = false,
  ref,
  listProps,
}: Props) {
  const query = { filters, sort, options: CHANNEL_LIST_OPTIONS, place: eventHandlers };
  const list = useChannelList(query, holder);
  const channels = useShownChannels(list.channels, isShown);
  const rows = useRef<FlatList<ChatChannel>>(null);
  useImperativeHandle(ref, () => rows.current!);
  // What another query finds begins at the top.
  useEffect(() => () => rows.current?.scrollToOffset({ offset: 0, animated: false }), [list.key]);

  return (
    <Animated.FlatList
      ref={rows}
      itemLayoutAnimation={MAKE_ROOM}
      keyExtractor={keyOf}
      {...DEFAULT_FLAT_LIST_PROPS}
      refreshControl={
        <ObluneRefreshControl
          refreshing={isRefreshing}
          onRefresh={() => void (onRefresh ?? list.read.refetch)()}
        />
      }
      ListEmptyComponent={
        <Loaded
          of={list.read}
          size={listProps?.ListHeaderComponent ? 'list' : 'screen'}
          waiting={Skeleton && !list.hasLoaded ? <WaitingRows row={Skeleton} /> : null}
          empty={renderPart(Empty)}
        />
      }
      {...listProps}
      contentContainerStyle={[styles.content, listProps?.contentContainerStyle]}
      data={channels}
      renderItem={({ item }) => (
        <RowBoundary of={item}>
          <LiveRow channel={item} Row={Row} />
        </RowBoundary>
      )}
      onEndReached={() => void list.loadNextPage()}
      ListFooterComponent={list.isLoadingNextPage ? ListSpinner : listProps?.ListFooterComponent}
    />
  );
}

function LiveRow({ channel, Row }: { channel: ChatChannel; Row: ComponentType<ChannelRowProps> }) {
  const lastMessage = useChannelState(channel, ({ messages }) => messages.at(-1));
  const unread = useChannelState(channel, (state) => state.unread);
  return <Row channel={channel} lastMessage={lastMessage} unread={unread} />;
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
