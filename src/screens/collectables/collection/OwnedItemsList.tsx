import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { SectionHeader } from '#/components/header/SectionHeader';
import { BaseInfiniteList, type BaseInfiniteListProps } from '#/components/lists/BaseInfiniteList';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { SPACING_VERTICAL } from '#/theme/spacing';
import type { AnyItem } from '#/transformers/item/types';

interface Props<Item> extends Omit<BaseInfiniteListProps<Item>, 'renderItem'> {
  title: string;
  isLoading: boolean;
  isError: boolean;
  refetch(): unknown;
  renderItem(info: { item: Item; index: number }): ReactElement;
  /** The shape of a row. */
  skeleton: ReactElement;
}

/** All that somebody owns of one kind, page by page. */
export function OwnedItemsList<Item extends AnyItem>({
  title,
  isLoading,
  isError,
  refetch,
  renderItem,
  skeleton,
  ...list
}: Props<Item>) {
  const { isOfflineMode } = useOfflineMode();
  return (
    <BaseInfiniteList<Item>
      {...list}
      BaseListComponent={FlashList}
      isLoadingInitialData={isLoading}
      ListHeaderComponent={<SectionHeader title={title} />}
      ListEmptyComponent={isError || isOfflineMode ? <ErrorPlaceholder onRetry={refetch} /> : null}
      renderItem={({ item, index }) =>
        item ? renderItem({ item, index }) : <View style={styles.skeleton}>{skeleton}</View>
      }
    />
  );
}

// The list only puts gaps between items, and there are none yet.
const styles = StyleSheet.create({ skeleton: { paddingBottom: SPACING_VERTICAL[12] } });
