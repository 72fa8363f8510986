import { StyleSheet, View } from 'react-native';

import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import { InfiniteQueryFlatList, type InfiniteQueryFlatListProps } from './InfiniteQueryFlatList';

export interface BaseInfiniteListProps<Row> extends Omit<
  InfiniteQueryFlatListProps<Row>,
  'renderItem' | 'defaultLoader'
> {
  /** Draws a row, or its placeholder when there is no item yet. */
  renderItem(info: { item: Row | undefined; index: number }): React.ReactElement | null;
  isLoadingInitialData?: boolean;
  skeletonCount?: number;
}

/** A paged list that shows placeholders while the first rows load. */
export function BaseInfiniteList<Row>({
  data,
  isLoadingInitialData,
  skeletonCount = 5,
  contentContainerStyle,
  ...listProps
}: BaseInfiniteListProps<Row>) {
  const paddingBottom = useContentBottomPadding();
  const rows = isLoadingInitialData ? Array.from<undefined>({ length: skeletonCount }) : data;
  return (
    <InfiniteQueryFlatList<Row | undefined>
      ItemSeparatorComponent={Gap}
      {...(listProps as Omit<InfiniteQueryFlatListProps<Row | undefined>, 'data'>)}
      data={rows}
      defaultLoader={false}
      contentContainerStyle={StyleSheet.flatten([styles.content, { paddingBottom }, contentContainerStyle])}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { paddingTop: SPACING_VERTICAL[16], paddingHorizontal: SPACING_HORIZONTAL[16] },
  gap: { height: SPACING_VERTICAL[12] },
});
