import { StyleSheet, View } from 'react-native';

import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { InfiniteQueryFlatList, type InfiniteQueryFlatListProps } from './InfiniteQueryFlatList';

/** A paged list that fills a screen, with room around and between its rows. */
export function BaseInfiniteList<Row>({ contentContainerStyle, ...list }: InfiniteQueryFlatListProps<Row>) {
  const paddingBottom = useContentBottomPadding();
  return (
    <InfiniteQueryFlatList<Row>
      ItemSeparatorComponent={Gap}
      {...list}
      contentContainerStyle={[styles.content, { paddingBottom }, contentContainerStyle]}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingHorizontal: 16 },
  gap: { height: 12 },
});
