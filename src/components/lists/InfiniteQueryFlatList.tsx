import type { ComponentType, Ref } from 'react';
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { queryKeyExtractor } from '#/hooks/lists/queryKeyExtractor';
import { useEndReached, type NextPageState } from '#/hooks/lists/useEndReached';
import { SPACING_VERTICAL } from '#/theme/spacing';
import { ListSpinner } from './ListSpinner';
import { renderPart, type ListPart } from './renderPart';

/** What the list reads from a paged query, which may be spread into it as a whole. */
export interface PagedQueryState<Row> extends NextPageState {
  data?: readonly Row[];
  status?: 'pending' | 'error' | 'success';
  /** Waits for a connection. */
  isPaused?: boolean;
  isFetchNextPageError?: boolean;
}

export interface InfiniteQueryFlatListProps<Row>
  extends PagedQueryState<Row>, Omit<FlatListProps<Row>, 'data' | 'onEndReached'> {
  ref?: Ref<FlatList<Row>>;
  /** A spinner in place of the list while nothing is loaded; true when not given. */
  defaultLoader?: boolean;
  /** Stands in place of the list when nothing could be loaded. */
  ErrorComponent?: ListPart;
  /** The kind of list, a plain virtualised one when not given. */
  BaseListComponent?: ComponentType<any>;
  debouncingMs?: number;
}

/** A list over a paged query. */
export function InfiniteQueryFlatList<Row>({
  data = [],
  status,
  isPaused,
  isFetching,
  isFetchingNextPage,
  isFetchNextPageError,
  hasNextPage,
  fetchNextPage,
  defaultLoader = true,
  ErrorComponent,
  BaseListComponent = FlatList,
  debouncingMs,
  ...listProps
}: InfiniteQueryFlatListProps<Row>) {
  const askForMore = useEndReached(
    { hasNextPage, isFetching, isFetchingNextPage, fetchNextPage },
    debouncingMs,
  );
  const isEmpty = data.length === 0;

  if (isEmpty && isFetching && !isFetchingNextPage && defaultLoader) {
    return (
      <View style={styles.middle}>
        <ListSpinner />
      </View>
    );
  }
  if (isEmpty && (status === 'error' || isPaused) && ErrorComponent) return renderPart(ErrorComponent);

  const renderFooter = () => {
    if (!hasNextPage) return <View style={styles.end} />;
    return isFetchNextPageError && !isFetchingNextPage ? (
      <NextPageRetry onRetry={fetchNextPage} />
    ) : (
      <ListSpinner />
    );
  };
  return (
    <BaseListComponent
      keyExtractor={queryKeyExtractor}
      initialNumToRender={10}
      ListFooterComponent={renderFooter()}
      {...listProps}
      data={data}
      onEndReachedThreshold={0.4}
      onEndReached={askForMore}
    />
  );
}

function NextPageRetry({ onRetry }: { onRetry?(): unknown }) {
  const { t } = useLocalization();
  return (
    <View style={styles.retry}>
      <ObluneMonoButton
        size="small"
        colorVariant="secondary"
        label={t('common.tryAgain')}
        onPress={() => void onRetry?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  end: { height: SPACING_VERTICAL[48] },
  retry: { alignItems: 'center', paddingVertical: SPACING_VERTICAL[12] },
});
