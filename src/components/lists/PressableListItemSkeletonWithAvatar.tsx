import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { DEFAULT_PRESSABLE_LIST_ITEM_PADDING_VERTICAL } from './PressableListItem';

export function PressableListItemSkeletonWithAvatar({ rightElement }: { rightElement?: ReactNode }) {
  return (
    <View style={styles.row}>
      <Skeleton width={48} height={48} radius="round" />
      <View style={styles.lines}>
        <Skeleton width={96} height={14} radius={4} />
        <Skeleton width={72} height={12} radius={4} />
      </View>
      {rightElement}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: DEFAULT_PRESSABLE_LIST_ITEM_PADDING_VERTICAL,
  },
  lines: { flex: 1, gap: 6 },
});
