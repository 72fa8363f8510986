import { StyleSheet, View } from 'react-native';

import { InteractiveGrid } from '#/components/collectables/InteractiveGrid';
import { ObluneImage } from '#/components/images/ObluneImage';
import {
  isPlayerPlaylistGrid,
  type PlayerPlaylistGrid,
  type PlaylistItem,
} from '#/states/Player/playlistItems';
import type { GridItem } from '#/transformers/item/types';

const ARTWORK_SHARE = 0.7;
/** The margin at both sides of a wall together. */
const AROUND_WALL = 88;

interface Props {
  item: PlaylistItem;
  width: number;
  onItemPress(item: GridItem): void;
}

export const CarouselItem = ({ item, width, onItemPress }: Props) => (
  <View style={[styles.page, { width, height: width * ARTWORK_SHARE }]}>
    {isPlayerPlaylistGrid(item) ? (
      <InteractiveGridListContainer grid={item} width={width - AROUND_WALL} onItemPress={onItemPress} />
    ) : (
      <CarouselImage uri={item.artwork} size={width * ARTWORK_SHARE} />
    )}
  </View>
);

interface GridProps extends Omit<Props, 'item'> {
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
  page: { alignItems: 'center', justifyContent: 'center' },
  artwork: { borderRadius: 12, borderCurve: 'continuous' },
});
