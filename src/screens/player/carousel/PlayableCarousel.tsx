import { useStore } from 'jotai';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { InteractiveGrid } from '#/components/collectables/InteractiveGrid';
import { ObluneImage } from '#/components/images/ObluneImage';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { appState } from '#/platform/app-state';
import { dispatchNativeCommand } from '#/platform/nativeCommand';
import { useScrollSettled } from '#/platform/scroll-settled';
import { PlayableCarouselScrollRefAtom, type PlayableCarouselHandle } from '#/states/Player/focusedItemAtoms';
import { ActivePlaylistIndexAtom } from '#/states/Player/playerContextAtoms';
import { PlayerUtils } from '#/states/Player/PlayerUtils';
import {
  isPlayerPlaylistGrid,
  type PlayerPlaylistGrid,
  type PlaylistItem,
} from '#/states/Player/playlistItems';
import { GridColumnsQuantity, GridRowsQuantity } from '#/transformers/item/gridSlots';
import type { GridItem } from '#/transformers/item/types';

const BETWEEN_PAGES = 2;

export interface PlayableCarouselRef {
  scrollToNext(): Promise<void>;
  scrollToPrevious(): Promise<void>;
}

interface Props {
  ref: Ref<PlayableCarouselRef>;
  width: number;
  playlist: readonly PlaylistItem[];
  focused: boolean;
}

/** One page for each entry of the playlist. The entry on which it comes to rest is the one that plays. */
export function PlayableCarousel({ ref, width, playlist, focused }: Props) {
  const store = useStore();
  const listRef = useRef<FlatList<PlaylistItem>>(null);
  const fullHeight = width * ARTWORK_SHARE;
  const [height, setHeight] = useState(fullHeight);
  const [firstPage] = useState(() => store.get(ActivePlaylistIndexAtom) ?? 0);
  const lastPage = useRef(firstPage);
  const isCommanded = useRef(false);
  const { goToNextPlayable, goToPrevPlayable, setFocusedPlayableIdx } = useAudioPlayerController();

  const [handle] = useState<PlayableCarouselHandle>(() => ({
    scrollToIndex(place) {
      const list = listRef.current;
      // A new playlist shows together with its active page.
      if (!list || place.index >= (list.props.data?.length ?? 0)) return;
      isCommanded.current ||= place.index !== lastPage.current;
      list.scrollToIndex(place);
    },
  }));
  const scrollTo = (index: number, animated = true) =>
    dispatchNativeCommand(() => handle.scrollToIndex({ index, animated }));
  const showActivePage = (animated: boolean) => {
    const index = store.get(ActivePlaylistIndexAtom);
    if (index !== null) scrollTo(index, animated);
  };
  const showAtOnce = useEffectEvent(() => showActivePage(false));

  useImperativeHandle(ref, () => ({
    scrollToNext: () => goToNextPlayable({ onPlaylistItemChange: scrollTo }),
    scrollToPrevious: () => goToPrevPlayable({ onPlaylistItemChange: scrollTo }),
  }));

  // With two players stacked, the queue moves the one in front.
  useEffect(() => {
    if (!focused) return;
    store.set(PlayableCarouselScrollRefAtom, handle);
    showAtOnce();
  }, [store, focused, playlist, handle]);
  useEffect(
    () => () => {
      if (store.get(PlayableCarouselScrollRefAtom) === handle) store.set(PlayableCarouselScrollRefAtom, null);
    },
    [store, handle],
  );

  // Commands to a list that is hidden for long are dropped; it would come back on another track than the one
  // playing.
  useEffect(() => appState.subscribe((state) => state === 'active' && showAtOnce()), []);

  const scrollEvents = useScrollSettled(({ x }) => {
    const page = Math.round(x / width);
    if (Math.abs(x - page * width) > BETWEEN_PAGES) {
      // Two commands at once leave it there.
      if (isCommanded.current) showActivePage(true);
      return;
    }
    const hasMoved = page !== lastPage.current;
    lastPage.current = page;
    if (page === store.get(ActivePlaylistIndexAtom)) {
      isCommanded.current = false;
      return;
    }
    const activePlayableIdx = PlayerUtils.getPlayableIndexFromPlaylistIndex(playlist, page);
    // It rests between two commands, or the queue has moved on while a finger held it and let it fall back.
    if (isCommanded.current || !hasMoved || activePlayableIdx === null) showActivePage(true);
    else void setFocusedPlayableIdx({ activePlayableIdx });
  });
  const takeOver = () => {
    isCommanded.current = false;
  };
  const hands = { onTouchStart: takeOver, onPointerDown: takeOver, onWheel: takeOver };

  const play = (cell: GridItem) => {
    const activePlayableIdx = PlayerUtils.findPlayableItemIndex(playlist, cell);
    if (activePlayableIdx !== null) void setFocusedPlayableIdx({ activePlayableIdx });
  };

  return (
    <FlatList
      ref={listRef}
      horizontal
      data={playlist}
      keyExtractor={(_entry, index) => String(index)}
      renderItem={({ item }) => <CarouselItem item={item} width={width} height={height} onItemPress={play} />}
      getItemLayout={(_data, index) => ({ length: width, offset: width * index, index })}
      initialScrollIndex={firstPage}
      initialNumToRender={3}
      maxToRenderPerBatch={5}
      windowSize={10}
      scrollEnabled={playlist.length > 1}
      showsHorizontalScrollIndicator={false}
      // The phone snaps by the interval, the browser by pages.
      pagingEnabled
      snapToInterval={width}
      disableIntervalMomentum
      decelerationRate="fast"
      style={[styles.list, { height: fullHeight }]}
      // Less where the window is too low for all of it.
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      {...scrollEvents}
      {...hands}
    />
  );
}

/** Of the width. */
export const ARTWORK_SHARE = 0.7;
/** The margin at both sides of a wall together. */
const AROUND_WALL = 88;
/** Width to height, with what a raised cell needs above and below. */
const WALL_SHAPE = GridRowsQuantity / (GridColumnsQuantity + 0.45);

interface CarouselItemProps {
  item: PlaylistItem;
  width: number;
  height: number;
  onItemPress(item: GridItem): void;
}

const CarouselItem = ({ item, width, height, onItemPress }: CarouselItemProps) => (
  <View style={[styles.page, { width, height }]}>
    {isPlayerPlaylistGrid(item) ? (
      <InteractiveGridListContainer
        grid={item}
        width={Math.min(width - AROUND_WALL, height * WALL_SHAPE)}
        onItemPress={onItemPress}
      />
    ) : (
      <CarouselImage uri={item.artwork} size={height} />
    )}
  </View>
);

interface GridProps extends Omit<CarouselItemProps, 'item' | 'height'> {
  grid: PlayerPlaylistGrid;
}

const InteractiveGridListContainer = ({ grid, width, onItemPress }: GridProps) => (
  <InteractiveGrid
    gridItems={grid.vinyls}
    gridWidth={width}
    onItemPress={(_position, cell) => onItemPress(cell)}
  />
);

const CarouselImage = ({ uri, size }: { uri: string; size: number }) => (
  <ObluneImage
    source={uri}
    optimizedSize="md"
    priority="high"
    style={[styles.artwork, { width: size, height: size }]}
  />
);

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  page: { alignItems: 'center', justifyContent: 'center' },
  artwork: { borderRadius: 12, borderCurve: 'continuous' },
});
