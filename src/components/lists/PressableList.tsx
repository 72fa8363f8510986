import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { Fragment, type ReactElement, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { SectionTitle } from '#/components/header/SectionTitle';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Loaded, type Read } from '#/components/placeholders/Loaded';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import { ListSpinner } from './ListSpinner';
import { ObluneRefreshControl } from './ObluneRefreshControl';
import { PressableListItem } from './PressableListItem';
import { renderPart, type ListPart } from './renderPart';
import { TopAwareList } from './TopAwareList';

export interface PressableListProps<Row> extends Omit<FlashListProps<Row>, 'renderItem'> {
  listRef?: Ref<FlashListRef<Row>>;
  renderItem(row: Row, index: number): ReactElement | null;
  /** Without it the rows are plain. */
  onPressItem?(row: Row): void;
  /** Names a row for screen readers where its texts don't. */
  getItemLabel?(row: Row): string;
  /** A title above the rows. */
  headerProps?: { title: string; count?: number };
  /** What the rows come from: the list shows by itself whether it is waited for, has failed or is empty. */
  of?: Read<unknown>;
  isLoading?: boolean;
  /** More rows are on their way; they stand below the others. */
  isLoadingMore?: boolean;
  /** The placeholder of a loading row; a small spinner by default. */
  LoadingItem?: ListPart;
  numberOfLoaders?: number;
  error?: unknown;
  ErrorComponent?: ListPart;
  /** What the default error view's button does. */
  onRetry?(): unknown;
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
  isLoading,
  isLoadingMore,
  LoadingItem,
  numberOfLoaders = 5,
  error,
  ErrorComponent,
  onRetry,
  EmptyListComponent,
  paddingBottomOverride,
  refreshing,
  onRefresh,
  onEndReached,
  contentContainerStyle,
  ...listProps
}: PressableListProps<Row>) {
  const defaultPaddingBottom = useContentBottomPadding();
  const paddingBottom = paddingBottomOverride ?? defaultPaddingBottom;
  const loaders = <LoadingRows LoadingItem={LoadingItem} count={numberOfLoaders} />;

  const renderEmpty = () => {
    if (read) {
      return (
        <Loaded of={read} waiting={loaders} empty={renderPart(EmptyListComponent)} isEmpty={() => true}>
          {() => null}
        </Loaded>
      );
    }
    if (isLoading) return loaders;
    if (error) return renderPart(ErrorComponent) ?? <ErrorPlaceholder onRetry={onRetry} />;
    return renderPart(EmptyListComponent);
  };

  return (
    <TopAwareList
      ref={listRef}
      ListHeaderComponent={headerProps && <SectionTitle {...headerProps} />}
      ListHeaderComponentStyle={headerProps && styles.header}
      ListEmptyComponent={renderEmpty()}
      ListFooterComponent={isLoadingMore ? loaders : null}
      refreshControl={
        typeof refreshing === 'boolean' && onRefresh ? (
          <ObluneRefreshControl refreshing={refreshing} onRefresh={onRefresh} />
        ) : undefined
      }
      keyboardShouldPersistTaps="handled"
      {...listProps}
      onEndReached={isLoadingMore ? undefined : onEndReached}
      contentContainerStyle={[styles.content, { paddingBottom }, contentContainerStyle]}
      renderItem={({ item, index }) =>
        onPressItem ? (
          <PressableListItem aria-label={getItemLabel?.(item)} onPress={() => onPressItem(item)}>
            {renderItem(item, index)}
          </PressableListItem>
        ) : (
          renderItem(item, index)
        )
      }
    />
  );
}

function LoadingRows({ LoadingItem, count }: { LoadingItem: ListPart; count: number }) {
  const { t } = useLocalization();
  if (!LoadingItem) return <ListSpinner />;
  return (
    <View role="progressbar" aria-label={t('labels.loading')}>
      {Array.from({ length: count }, (_, place) => (
        <Fragment key={place}>{renderPart(LoadingItem)}</Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: SPACING_VERTICAL[16] },
  header: { paddingHorizontal: SPACING_HORIZONTAL[16], paddingBottom: SPACING_VERTICAL[12] },
});
