import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';

import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { MainStyles } from '#/theme/layout';
import { SPACING_VERTICAL } from '#/theme/spacing';
import type { AnyItem } from '#/transformers/item/types';

interface Props<Item> {
  items: readonly Item[];
  status: 'pending' | 'error' | 'success';
  isFetching: boolean;
  refetch(): unknown;
  renderItem: ListRenderItem<Item>;
  /** What the rows show besides their items. */
  extraData?: unknown;
}

/** One kind of what somebody has collected. */
export function CollectionList<Item extends AnyItem>({
  items,
  status,
  isFetching,
  refetch,
  renderItem,
  extraData,
}: Props<Item>) {
  const { t } = useLocalization();
  const paddingBottom = useContentBottomPadding();
  const isKnown = status === 'success';
  if (!isKnown && isFetching) {
    return (
      <View style={styles.loading}>
        {[0, 1, 2, 3].map((row) => (
          <Skeleton key={row} height={64} />
        ))}
      </View>
    );
  }
  if (items.length === 0) {
    if (!isKnown) return <ErrorPlaceholder onRetry={refetch} />;
    return (
      <View style={MainStyles.fillCenter}>
        <OBText variant="20BoldParagraph">{t('collection.empty')}</OBText>
      </View>
    );
  }
  return (
    <FlashList
      data={items}
      renderItem={renderItem}
      extraData={extraData}
      keyExtractor={({ itemId, itemReleaseId }) => `${itemId}-${itemReleaseId}`}
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={{ paddingBottom }}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  loading: { gap: SPACING_VERTICAL[12] },
  gap: { height: SPACING_VERTICAL[12] },
});
