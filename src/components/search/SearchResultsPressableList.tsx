import type { ReactElement } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { PressableList } from '#/components/lists/PressableList';
import { PressableListItemSkeletonWithAvatar } from '#/components/lists/PressableListItemSkeletonWithAvatar';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

interface Props<Row> {
  query: string;
  data?: Row[];
  isLoading: boolean;
  error: boolean;
  renderItem(row: Row): ReactElement;
  onPressItem(row: Row): unknown;
  next(): unknown;
  refetch(): unknown;
  isFetchingNextPage: boolean;
  /** What the rows show besides their data. */
  extraData?: unknown;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** What a search has found, or why there is nothing. */
export const SearchResultsPressableList = <Row,>({
  query,
  data = [],
  error,
  next,
  refetch,
  isFetchingNextPage,
  ...props
}: Props<Row>) => (
  <PressableList
    {...props}
    data={data}
    error={error}
    onRetry={refetch}
    LoadingItem={PressableListItemSkeletonWithAvatar}
    EmptyListComponent={<SearchEmptyResult query={query} />}
    isLoadingMore={isFetchingNextPage}
    onEndReached={next}
    keyboardDismissMode="on-drag"
  />
);

function SearchEmptyResult({ query }: { query: string }) {
  const { t } = useLocalization();
  if (!query) return null;
  return (
    <OBText
      role="status"
      variant="14BoldParagraph"
      color={Color.WHITE_50}
      align="center"
      style={styles.nothing}
    >
      {t('search.noResults', { query })}
    </OBText>
  );
}

const styles = StyleSheet.create({ nothing: { paddingTop: 8, paddingHorizontal: 16 } });
