import type { FlashListProps, FlashListRef, ViewToken } from '@shopify/flash-list';
import { useEffect, useRef, useState, type ComponentType, type Ref } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ViewabilityConfig } from 'react-native';

import { TopAwareList } from '#/components/lists/TopAwareList';
import { FeedVideoElectionStoreContext } from '#/hooks/feed/useFeedVideoElection';
import { useSteady } from '#/hooks/state/useSteady';
import { FLYING } from '#/platform/loading/isScrolling';
import { useScrollSettled } from '#/platform/scroll-settled';
import { createFeedVideoElectionStore } from '#/states/Feed/feedVideoElection';
import { ArrayUtils } from '#/utils/ArrayUtils';
import { FeedScrollView } from './FeedScrollView';

interface Viewable<Row> {
  viewableItems: ViewToken<Row>[];
  changed: ViewToken<Row>[];
}

export interface MusicFeedListProps<Row> extends Omit<
  FlashListProps<Row>,
  'keyExtractor' | 'viewabilityConfigCallbackPairs'
> {
  ref?: Ref<FlashListRef<Row>>;
  data: readonly Row[];
  /** Whether videos may play. */
  isActive: boolean;
  /**
   * The list component, a virtualised one by default. A custom one may take `onScroll` as an animated
   * handler; then only `onScrollEndDrag` and `onMomentumScrollEnd` report its scrolling.
   */
  Component?: ComponentType<any>;
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const MEASURING: ViewabilityConfig = { minimumViewTime: 100, itemVisiblePercentThreshold: 10 };
const SEEING: ViewabilityConfig = { minimumViewTime: 500, itemVisiblePercentThreshold: 1 };

/** In screens. Far enough that the next posts come before a quick scroll needs them. */
const END = 2;

const EVERY_SECOND_FRAME_MS = 25;

const keyOf = ({ listKey }: { listKey: string }) => listKey;

/** A list of posts that lets the video nearest the middle play, and no other. */
export function MusicFeedList<Row extends { listKey: string }>({
  data,
  isActive,
  Component,
  viewabilityConfig,
  onViewableItemsChanged,
  onScroll,
  onScrollBeginDrag,
  onScrollEndDrag,
  onMomentumScrollEnd,
  onEndReached,
  ...listProps
}: MusicFeedListProps<Row>) {
  const [store] = useState(createFeedVideoElectionStore);
  useEffect(() => store.setFocused(isActive), [store, isActive]);

  const reportViewable = useSteady((change: Viewable<Row>) => onViewableItemsChanged?.(change));
  // The list takes these once.
  const [viewability] = useState(() => [
    { viewabilityConfig: MEASURING, onViewableItemsChanged: store.requestMeasurements },
    { viewabilityConfig: viewabilityConfig ?? SEEING, onViewableItemsChanged: reportViewable },
  ]);
  const last = useRef({ offset: 0, time: 0, isAtEnd: false });
  const scrolling = useScrollSettled(() => {
    store.setFlying(false);
    store.requestMeasurements();
    // The list reports its end once, even if the next page has failed.
    if (last.current.isAtEnd) onEndReached?.();
  });
  const follow = (event: ScrollEvent) => {
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
    const offset = contentOffset.y;
    const time = performance.now();
    store.setFlying(Math.abs(offset - last.current.offset) > FLYING * (time - last.current.time));
    const isAtEnd = offset + layoutMeasurement.height * (1 + END) >= contentSize.height;
    last.current = { offset, time, isAtEnd };
    scrolling.onScroll(event);
    onScroll?.(event);
  };
  // An animated handler runs off the script thread: it can't be called from here, and has to reach the list
  // as it is.
  const isOwnHandler = onScroll !== undefined && typeof onScroll !== 'function';

  const List: ComponentType<any> = Component ?? TopAwareList;
  return (
    <FeedVideoElectionStoreContext value={store}>
      <List
        {...listProps}
        // Whoever posts meanwhile moves known posts on to the next page, and what comes twice would leave a hole.
        data={ArrayUtils.uniqueBy(data, keyOf)}
        keyExtractor={keyOf}
        onEndReached={onEndReached}
        onEndReachedThreshold={END}
        {...(!Component && { renderScrollComponent: FeedScrollView })}
        // What moves with the list needs each frame, or trembles and stops in the wrong place.
        scrollEventThrottle={isOwnHandler ? 1 : EVERY_SECOND_FRAME_MS}
        onScroll={isOwnHandler ? onScroll : follow}
        onScrollBeginDrag={(event: ScrollEvent) => {
          scrolling.onScrollBeginDrag();
          onScrollBeginDrag?.(event);
        }}
        onScrollEndDrag={(event: ScrollEvent) => {
          scrolling.onScrollEndDrag();
          if (isOwnHandler) store.requestMeasurements();
          onScrollEndDrag?.(event);
        }}
        onMomentumScrollEnd={(event: ScrollEvent) => {
          if (isOwnHandler) store.requestMeasurements();
          onMomentumScrollEnd?.(event);
        }}
        viewabilityConfigCallbackPairs={viewability}
      />
    </FeedVideoElectionStoreContext>
  );
}
