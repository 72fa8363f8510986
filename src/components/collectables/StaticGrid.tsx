import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { Appearing } from '#/platform/transitions/Appearing';
import type { Grid, GridItem } from '#/transformers/item/types';
import { GridEducationalModal } from './GridEducationalModal';
import { InteractiveGrid } from './InteractiveGrid';
import { GridCanvasHeightPx, GridCanvasItemSizePx, GridCanvasWidthPx } from './wallSize';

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

/** Invites the user to hang something on their empty wall, and explains how. */
function EmptyStaticGrid() {
  const { t } = useLocalization();
  const [isExplaining, setIsExplaining] = useState(false);
  const close = () => setIsExplaining(false);
  return (
    <Appearing style={styles.empty}>
      <ObluneMonoButton size="large" label={t('profile.grid.empty')} onPress={() => setIsExplaining(true)} />
      <GridEducationalModal visible={isExplaining} onFinish={close} onClose={close} />
    </Appearing>
  );
}

const styles = StyleSheet.create({
  wall: { alignSelf: 'center' },
  overlay: { position: 'absolute', zIndex: 50 },
  empty: {
    position: 'absolute',
    zIndex: 50,
    left: 0,
    right: 0,
    // Of a wall on a low screen, only the first row shows above the player.
    height: isSmallDevice() ? GridCanvasItemSizePx : GridCanvasHeightPx,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
