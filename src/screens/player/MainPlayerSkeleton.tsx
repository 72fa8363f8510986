import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFrame } from '#/platform/frame';
import { ARTWORK_SHARE } from './carousel/PlayableCarousel';
import { ProgressBarWidth } from './controls/useProgressBarGesture';

/** Stands below the header, where the track will be. */
export function MainPlayerSkeleton() {
  const { t } = useLocalization();
  const artwork = useFrame().width * ARTWORK_SHARE;
  return (
    <View role="progressbar" aria-label={t('labels.loading')} style={styles.player}>
      <Skeleton width={artwork} height={artwork} radius={12} />
      <View style={styles.controls}>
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

const isSmall = isSmallDevice();

const styles = StyleSheet.create({
  player: { alignItems: 'center', gap: isSmall ? 16 : 32, paddingTop: isSmall ? 0 : 10 },
  controls: { alignItems: 'center', gap: isSmall ? 20 : 32 },
  labels: { alignItems: 'center', gap: 6 },
  bar: { marginBottom: 18 },
});
