import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';

import { SectionHeader } from '#/components/header/SectionHeader';
import { ListSpinner } from '#/components/lists/ListSpinner';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { useEndReached } from '#/hooks/lists/useEndReached';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import type { AnyItem } from '#/transformers/item/types';

interface Props<Item> {
  title: string;
  data: readonly Item[];
  isLoading: boolean;
  isError: boolean;
  isFetchingNextPage: boolean;
  hasNextPage: boolean;
  fetchNextPage(): unknown;
  refetch(): unknown;
  renderItem: ListRenderItem<Item>;
  /** The shape of a row. */
  skeleton: React.ReactElement;
  skeletonCount: number;
}

/** All that somebody owns of one kind, page by page. */
export function OwnedItemsList<Item extends AnyItem>({
  title,
  data,
  isLoading,
  isError,
  isFetchingNextPage,
  hasNextPage,
  fetchNextPage,
  refetch,
  renderItem,
  skeleton,
  skeletonCount,
}: Props<Item>) {
  const paddingBottom = useContentBottomPadding();
  const { isOfflineMode } = useOfflineMode();
  const askForMore = useEndReached({ hasNextPage, isFetchingNextPage, fetchNextPage });
  const renderEmpty = () => {
    if (!isLoading) return isError || isOfflineMode ? <ErrorPlaceholder onRetry={refetch} /> : null;
    return (
      <View style={styles.loading}>
        {Array.from({ length: skeletonCount }, (_, row) => (
          <View key={row}>{skeleton}</View>
        ))}
      </View>
    );
  };
  return (
    <FlashList
      data={data}
      renderItem={renderItem}
      keyExtractor={({ itemId, itemReleaseId }) => `${itemId}-${itemReleaseId}`}
      ListHeaderComponent={<SectionHeader title={title} />}
      ListEmptyComponent={renderEmpty()}
      ListFooterComponent={isFetchingNextPage ? <ListSpinner /> : null}
      ItemSeparatorComponent={Gap}
      onEndReachedThreshold={0.5}
      onEndReached={askForMore}
      contentContainerStyle={{ ...StyleSheet.flatten(styles.content), paddingBottom }}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { paddingTop: SPACING_VERTICAL[16], paddingHorizontal: SPACING_HORIZONTAL[16] },
  loading: { gap: SPACING_VERTICAL[12] },
  gap: { height: SPACING_VERTICAL[12] },
});
