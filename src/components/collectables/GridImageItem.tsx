import { useAtomValue } from 'jotai';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { Icon } from '#/components/icons/Icon';
import { Artwork } from '#/components/images/Artwork';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalPlayableContext } from '#/hooks/activation/ActivationProvider';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { PlayerItemStatusInPlayer } from '#/states/Player/playbackAtoms';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import type { GridItem } from '#/transformers/item/types';
import { GridCanvasItemSizePx, GridCanvasItemsPxGap } from './wallSize';

interface Props {
  x: number;
  y: number;
  item: GridItem;
  onPress?(): void;
  size?: number;
  enabled?: boolean;
}

/**
 * Places lie below the one that stands out. For a new `zIndex` Android would take them out, and put them back, which
 * crashes a page that closes; and what is raised there covers only what comes before it.
 */
export const BELOW: ViewStyle = Platform.OS === 'android' ? { elevation: -1 } : { zIndex: -1 };

/** A track on the wall. The one that the player holds stands out from its neighbours. */
export function GridImageItem({ x, y, item, onPress, size = GridCanvasItemSizePx, enabled = true }: Props) {
  const { t } = useLocalization();
  const { isActivated } = useLocalPlayableContext();
  const status = useAtomValue(PlayerItemStatusInPlayer(enabled ? item : undefined));
  const isActiveTrack = status !== 'inactive';
  const isPlaying = status === 'playing';
  const side = size - GridCanvasItemsPxGap;
  const square = { width: side, height: side };

  return (
    <PressableOpacity
      haptic="selection"
      hitSlop={0}
      accessibilityLabel={`${t(isPlaying ? 'labels.pause' : 'labels.play')} ${item.name}, ${item.artistName}`}
      disabled={!enabled}
      onPress={() => (isPlaying ? void AudioPlayerService.pause() : onPress?.())}
      style={[styles.cell, square, { left: x, top: y }, !isActiveTrack && BELOW]}
    >
      <Animated.View
        style={[styles.backdrop, square, MOTION, isActiveTrack ? styles.raisedBackdrop : styles.flat]}
      />
      <Animated.View style={[square, MOTION, isActiveTrack ? styles.raised : styles.flat]}>
        <View style={[styles.artwork, isActiveTrack && styles.rounded]}>
          <Artwork uri={item.artwork} imageSize={side} radius={0} />
        </View>
        {isActiveTrack && isActivated && <PlaybackBadge artwork={item.artwork} isPlaying={isPlaying} />}
      </Animated.View>
    </PressableOpacity>
  );
}

const PlaybackBadge = ({ artwork, isPlaying }: { artwork: string; isPlaying: boolean }) => (
  <Appearing style={styles.badge}>
    <ObluneImage source={artwork} optimizedSize="xs" blurRadius={100} style={styles.glass} />
    <View style={styles.veil}>
      <Icon name={isPlaying ? 'pause' : 'play'} size={12} />
    </View>
  </Appearing>
);

const MOTION = {
  transitionProperty: ['transform' as const, 'borderRadius' as const, 'boxShadow' as const],
  transitionDuration: 100,
};

const styles = StyleSheet.create({
  cell: { position: 'absolute' },
  backdrop: { position: 'absolute', backgroundColor: Color.BLACK_81_SOLID },
  flat: { borderRadius: 0, transform: [{ scale: 1 }], boxShadow: `0 0 0 ${Color.TRANSPARENT}` },
  raisedBackdrop: { borderRadius: 8, transform: [{ scale: 1.45 }] },
  raised: { borderRadius: 4, transform: [{ scale: 1.2 }], boxShadow: `0 8px 8px ${Color.WHITE_20}` },
  artwork: { flex: 1, overflow: 'hidden' },
  rounded: { borderRadius: 4 },
  badge: { ...disc(24), position: 'absolute', right: 4, bottom: 4, overflow: 'hidden' },
  glass: { position: 'absolute', width: 24, height: 24 },
  // The icon would be lost on light covers.
  veil: { ...disc(24), backgroundColor: Color.BLACK_30 },
});
