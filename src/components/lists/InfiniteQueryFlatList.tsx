import {
  useContext,
  useEffect,
  useEffectEvent,
  type ComponentType,
  type ReactElement,
  type Ref,
} from 'react';
import { FlatList, StyleSheet, type FlatListProps, type ListRenderItemInfo } from 'react-native';

import { Loaded } from '#/components/placeholders/Loaded';
import { PlaceholderSizeContext } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { queryKeyExtractor } from '#/hooks/lists/queryKeyExtractor';
import { useEndReached, type NextPageState } from '#/hooks/lists/useEndReached';
import type { Read } from '#/hooks/query/useReadState';
import { NextPage } from './NextPage';
import { RowBoundary } from './RowBoundary';

/** The rows of a paged query, and whatever else it says of itself. */
export type PagedRead<Row> = Read<readonly Row[] | null> & NextPageState;

export interface InfiniteQueryFlatListProps<Row> extends Omit<
  FlatListProps<Row>,
  'data' | 'onEndReached' | 'ListEmptyComponent'
> {
  ref?: Ref<FlatList<Row>>;
  /** What the rows come from: the list shows by itself whether it is waited for, has failed or is empty. */
  of: PagedRead<Row>;
  /** The shape of what is waited for. */
  waiting?: ReactElement;
  /** Says what would be here. */
  empty: ReactElement | null;
  BaseListComponent?: ComponentType<any>;
}

/** So many fill the highest phone. */
const FILLING_LINES = 13;

/** A list over a paged query, with every state of it. */
export function InfiniteQueryFlatList<Row>({
  of: read,
  waiting = <WaitingRows />,
  empty,
  BaseListComponent = FlatList,
  renderItem,
  contentContainerStyle,
  ...listProps
}: InfiniteQueryFlatListProps<Row>) {
  const askForMore = useEndReached(read);
  // A list reports its end once for each height, and lines that don't fill it leave it as high as it was.
  const lines = (read.data?.length ?? 0) / (listProps.numColumns ?? 1);
  const fill = useEffectEvent(() => {
    if (lines < FILLING_LINES) askForMore();
  });
  useEffect(() => fill(), [lines, read.hasNextPage]);
  const ownSize = useContext(PlaceholderSizeContext);
  return (
    <BaseListComponent
      keyExtractor={queryKeyExtractor}
      initialNumToRender={10}
      ListFooterComponent={<NextPage {...read} />}
      {...listProps}
      data={read.data ?? []}
      renderItem={(row: ListRenderItemInfo<Row>) => (
        <RowBoundary of={row.item}>{() => renderItem?.(row)}</RowBoundary>
      )}
      ListEmptyComponent={
        <PlaceholderSizeContext value={listProps.ListHeaderComponent ? 'list' : ownSize}>
          <Loaded of={read} waiting={waiting} empty={empty} />
        </PlaceholderSizeContext>
      }
      contentContainerStyle={StyleSheet.flatten([styles.content, contentContainerStyle])}
      onEndReachedThreshold={0.4}
      onEndReached={askForMore}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
