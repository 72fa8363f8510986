import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { PressableList } from '#/components/lists/PressableList';
import { PressableListItemSkeletonWithAvatar } from '#/components/lists/PressableListItemSkeletonWithAvatar';
import { Placeholder, PlaceholderSizeContext } from '#/components/placeholders/Placeholder';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { PUT_AWAY_BY_DRAG } from '#/platform/keyboard';

interface Props<Row> {
  query: string;
  data?: Row[];
  isLoading: boolean;
  error: unknown;
  errorUpdateCount?: number;
  renderItem(row: Row): ReactElement;
  onPressItem(row: Row): unknown;
  fetchNextPage(): unknown;
  refetch(): unknown;
  isFetchingNextPage: boolean;
  /** What the rows show besides their data. */
  extraData?: unknown;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** What a search has found, or why there is nothing. */
export function SearchResultsPressableList<Row>({
  query,
  data,
  isLoading,
  error,
  errorUpdateCount,
  fetchNextPage,
  refetch,
  isFetchingNextPage,
  ...props
}: Props<Row>) {
  const { t } = useLocalization();
  // Without a text nothing is looked for, and nothing is missing.
  const read = { data: query ? data : [], error, errorUpdateCount, isPending: isLoading, query, refetch };
  return (
    <PlaceholderSizeContext value="list">
      <PressableList
        {...props}
        data={data ?? []}
        of={read}
        LoadingItem={PressableListItemSkeletonWithAvatar}
        EmptyListComponent={
          query ? <Placeholder glyph="search" title={t('search.noResults', { query })} /> : undefined
        }
        isLoadingMore={isFetchingNextPage}
        onEndReached={fetchNextPage}
        {...PUT_AWAY_BY_DRAG}
      />
    </PlaceholderSizeContext>
  );
}
