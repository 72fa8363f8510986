import { StyleSheet, View } from 'react-native';

import { InteractiveGrid } from '#/components/collectables/InteractiveGrid';
import { ObluneImage } from '#/components/images/ObluneImage';
import { isPlayerPlaylistGrid, type PlaylistItem } from '#/states/Player/playlistItems';
import type { GridItem } from '#/transformers/item/types';

const ARTWORK_SHARE = 0.7;
/** The margin at both sides of a wall together. */
const AROUND_WALL = 88;

interface Props {
  item: PlaylistItem;
  width: number;
  /** A cell of the wall was tapped. */
  onItemPress(item: GridItem): void;
}

/** A track's artwork, or a wall whose cells can be played. */
export function CarouselItem({ item, width, onItemPress }: Props) {
  const size = width * ARTWORK_SHARE;
  return (
    <View style={[styles.page, { width, height: size }]}>
      {isPlayerPlaylistGrid(item) ? (
        <InteractiveGrid
          gridItems={item.vinyls}
          gridWidth={width - AROUND_WALL}
          onItemPress={(_position, cell) => onItemPress(cell)}
        />
      ) : (
        <ObluneImage
          source={item.artwork}
          optimizedSize="md"
          priority="high"
          style={[styles.artwork, { width: size, height: size }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  artwork: { borderRadius: 12, borderCurve: 'continuous' },
});
