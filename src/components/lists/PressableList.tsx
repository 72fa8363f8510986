import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useContext, type ReactElement, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { SectionTitle } from '#/components/header/SectionTitle';
import { Loaded } from '#/components/placeholders/Loaded';
import { PlaceholderSizeContext } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import type { NextPageState } from '#/hooks/lists/useEndReached';
import { useNoDoubleTap } from '#/hooks/lists/useNoDoubleTap';
import type { Read } from '#/hooks/query/useReadState';
import { ObluneRefreshControl } from './ObluneRefreshControl';
import { PressableListItem } from './PressableListItem';
import { renderPart, type ListPart } from './renderPart';
import { RowBoundary } from './RowBoundary';
import { TopAwareList } from './TopAwareList';

export interface PressableListProps<Row> extends Omit<FlashListProps<Row>, 'renderItem'> {
  listRef?: Ref<FlashListRef<Row>>;
  renderItem(row: Row, index: number): ReactElement | null;
  /** Without it the rows are plain. */
  onPressItem?(row: Row): void;
  /** Names a row for screen readers where its texts don't. */
  getItemLabel?(row: Row): string;
  headerProps?: { title: string; count?: number };
  /** What the rows come from: the list shows by itself how it stands, pages it and refreshes it. */
  of?: Read<unknown> & NextPageState & { isRefetching?: boolean; refresh?(): void };
  isLoadingMore?: boolean;
  LoadingItem?: ListPart;
  numberOfLoaders?: number;
  EmptyListComponent?: ListPart;
  paddingBottomOverride?: number;
}

/** Pressable rows, with every state of a list: loading, empty, failed, more to come. */
export function PressableList<Row>({
  listRef,
  renderItem,
  onPressItem,
  getItemLabel,
  headerProps,
  of: read,
  isLoadingMore = read?.isFetchingNextPage,
  LoadingItem,
  numberOfLoaders = 5,
  EmptyListComponent,
  paddingBottomOverride,
  refreshing = read?.isRefetching,
  onRefresh = read?.refresh,
  onEndReached = read?.fetchNextPage,
  contentContainerStyle,
  ...listProps
}: PressableListProps<Row>) {
  const defaultPaddingBottom = useContentBottomPadding();
  const ownSize = useContext(PlaceholderSizeContext);
  const paddingBottom = paddingBottomOverride ?? defaultPaddingBottom;
  const noDoubleTap = useNoDoubleTap(listProps.data?.length);
  const loaders = <WaitingRows row={LoadingItem} count={numberOfLoaders} />;

  return (
    <TopAwareList
      ref={listRef}
      ListHeaderComponent={headerProps && <SectionTitle {...headerProps} />}
      ListHeaderComponentStyle={headerProps && styles.header}
      ListEmptyComponent={
        read && (
          <PlaceholderSizeContext value={headerProps || listProps.ListHeaderComponent ? 'list' : ownSize}>
            <Loaded of={read} waiting={loaders} empty={renderPart(EmptyListComponent)} />
          </PlaceholderSizeContext>
        )
      }
      ListFooterComponent={isLoadingMore ? loaders : null}
      refreshControl={
        typeof refreshing === 'boolean' && onRefresh ? (
          <ObluneRefreshControl refreshing={refreshing} onRefresh={onRefresh} />
        ) : undefined
      }
      keyboardShouldPersistTaps="handled"
      {...listProps}
      onEndReached={isLoadingMore ? undefined : onEndReached}
      contentContainerStyle={[styles.content, { paddingBottom }, noDoubleTap, contentContainerStyle]}
      renderItem={({ item, index }) => (
        <RowBoundary of={item}>
          {() =>
            onPressItem ? (
              <PressableListItem aria-label={getItemLabel?.(item)} onPress={() => onPressItem(item)}>
                {renderItem(item, index)}
              </PressableListItem>
            ) : (
              renderItem(item, index)
            )
          }
        </RowBoundary>
      )}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 16 },
  header: { paddingHorizontal: 16 },
});
