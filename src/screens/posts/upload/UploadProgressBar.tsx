import { StyleSheet, View } from 'react-native';

import { transition, TransitionView } from '#/platform/transitions';
import { Color } from '#/theme/Color';
import { clamp } from '#/utils/clamp';

const PROGRESS_ANIMATION_DURATION_MS = 200;
const GROWTH = transition(['width'], PROGRESS_ANIMATION_DURATION_MS);

/** How much has been sent, from 0 to 1. */
export function UploadProgressBar({ progress }: { progress: number }) {
  const percent = clamp(progress, 0, 1) * 100;
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={styles.track}
    >
      <TransitionView style={[styles.fill, GROWTH, { width: `${percent}%` }]} />
    </View>
  );
}

const shape = { height: 4, borderRadius: 4, borderCurve: 'continuous' } as const;

const styles = StyleSheet.create({
  track: { ...shape, overflow: 'hidden', backgroundColor: Color.WHITE_10 },
  fill: { ...shape, backgroundColor: Color.WHITE_95_SOLID },
});
