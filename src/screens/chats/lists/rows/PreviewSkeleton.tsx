import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { PICTURE_SIZE, rowStyles } from './rowStyles';

const between = (least: number, most: number) =>
  `${Math.round(least + Math.random() * (most - least))}%` as const;

/** The shape of a conversation that is still on its way. */
export function PreviewSkeleton() {
  const [widths] = useState(() => [between(20, 70), between(40, 80)]);
  return (
    <View style={[rowStyles.row, rowStyles.content]}>
      <Skeleton width={PICTURE_SIZE} height={PICTURE_SIZE} />
      <View style={styles.lines}>
        {widths.map((width, place) => (
          <Skeleton key={place} width={width} height={16} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ lines: { flex: 1, gap: 4 } });
