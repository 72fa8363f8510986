import { StyleSheet, View } from 'react-native';

import { Skeleton } from './Skeleton';

const [NARROWEST, WIDEST] = [48, 100];
// Chosen once, so that the tags keep their widths while they load.
const widths = Array.from({ length: 12 }, () => Math.round(NARROWEST + Math.random() * (WIDEST - NARROWEST)));

interface TagSkeletonsProps {
  count: number;
  isSmall?: boolean;
}

export function TagSkeletons({ count, isSmall }: TagSkeletonsProps) {
  return (
    <View style={styles.tags}>
      {Array.from({ length: count }, (_, place) => (
        <Skeleton key={place} width={widths[place % widths.length]} height={isSmall ? 20 : 25} radius={6} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 } });
