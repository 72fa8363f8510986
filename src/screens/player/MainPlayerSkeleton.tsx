import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFrame } from '#/platform/frame';
import { ARTWORK_SHARE } from './carousel/PlayableCarousel';
import { ProgressBarWidth } from './controls/useProgressBarGesture';
import { SHEET_OVERLAP } from './sheet/usePlayerSheetSnapPoints';
import { useControlsGap } from './useIsLow';
import { usePlayerRoom } from './usePlayerRoom';

/** Stands below the header, where the track will be. */
export function MainPlayerSkeleton() {
  const { t } = useLocalization();
  const room = usePlayerRoom();
  const gap = useControlsGap();
  const artwork = useFrame().width * ARTWORK_SHARE;
  return (
    <View role="progressbar" aria-label={t('labels.loading')} style={[styles.player, room]}>
      <Skeleton height={artwork} radius={12} style={styles.artwork} />
      <View style={[styles.controls, { gap }]}>
        <View style={styles.labels}>
          <Skeleton width={120} height={17} />
          <Skeleton width={160} height={17} />
        </View>
        <Skeleton width={ProgressBarWidth} height={8} radius="square" style={styles.bar} />
        <Skeleton width={48} height={48} radius="round" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  player: { alignItems: 'center', marginTop: -SHEET_OVERLAP },
  artwork: { width: 'auto', aspectRatio: 1, flexShrink: 1 },
  controls: { alignItems: 'center' },
  labels: { alignItems: 'center', gap: 6 },
  bar: { marginBottom: 18 },
});
