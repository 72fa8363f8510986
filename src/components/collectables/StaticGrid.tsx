import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import type { Grid, GridItem } from '#/transformers/item/types';
import { EmptyStaticGrid } from './EmptyStaticGrid';
import { InteractiveGrid } from './InteractiveGrid';
import { GridCanvasHeightPx, GridCanvasWidthPx } from './wallSize';

interface Props {
  grid?: Grid | null;
  isLoading?: boolean;
  /** The wall is the signed-in user's own. */
  isPrivateProfile?: boolean;
  /** A tap on a track plays the wall from there. */
  isPlayable?: boolean;
  /** Otherwise the wall is only a picture. */
  enabled?: boolean;
  /** Called when a tap has started the music. */
  onPlayPress?(item: GridItem): void;
}

/** A profile's collection wall, as its page shows it. */
export function StaticGrid({
  grid,
  isLoading,
  isPrivateProfile = false,
  isPlayable = true,
  enabled = true,
  onPlayPress,
}: Props) {
  const { setGridAsPlaylist } = useAudioPlayerController();

  const play = (gridItem: GridItem) => {
    if (!isPlayable || !grid) return;
    void setGridAsPlaylist({ grid, gridItem, mode: 'toggle-or-play' });
    onPlayPress?.(gridItem);
  };

  return (
    <View style={styles.wall}>
      <InteractiveGrid
        gridItems={grid?.vinyls ?? []}
        enabled={enabled}
        onItemPress={(_position, item) => play(item)}
      />
      {isLoading && (
        <View style={styles.overlay}>
          <Skeleton width={GridCanvasWidthPx} height={GridCanvasHeightPx} radius="square" />
        </View>
      )}
      {isPrivateProfile && grid?.vinyls.length === 0 && <EmptyStaticGrid />}
    </View>
  );
}

const styles = StyleSheet.create({
  wall: { alignSelf: 'center' },
  overlay: { position: 'absolute', zIndex: 50 },
});
