import { StyleSheet, View } from 'react-native';

import { ItemSupporterSort } from '#/api/oblune/graphql/generated';
import { BaseInfiniteList } from '#/components/lists/BaseInfiniteList';
import type { InfiniteQueryFlatListProps } from '#/components/lists/InfiniteQueryFlatList';
import { renderPart, type ListPart } from '#/components/lists/renderPart';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { PressableChip } from '#/components/pressables/PressableChip';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { Supporter } from '#/transformers/item/supporter';
import { ActivitySectionTitle } from './ActivitySectionTitle';
import { ProfileListTileSkeleton } from './ProfileListTile';
import { SupporterItem } from './SupporterItem';

interface Props extends Omit<
  InfiniteQueryFlatListProps<Supporter>,
  'renderItem' | 'empty' | 'ListHeaderComponent'
> {
  /** Shown beside the title. */
  supportersCount?: number;
  /** The date stands beside the name; true when left out. */
  commentLayoutEnabled?: boolean;
  sort?: ItemSupporterSort;
  /** With it, the list offers its two orders. */
  setSorting?(sort: ItemSupporterSort): void;
  /** In place of the title. */
  ListHeaderComponent?: ListPart;
}

/** Everybody who has collected a release, or something by an artist. */
export function ItemSupportersInfiniteList({
  supportersCount,
  commentLayoutEnabled = true,
  sort = ItemSupporterSort.CreditsDesc,
  setSorting,
  ListHeaderComponent,
  ...list
}: Props) {
  const { t } = useLocalization();
  const isByCredits = sort === ItemSupporterSort.CreditsDesc;

  const header = (
    <View>
      {ListHeaderComponent ? (
        renderPart(ListHeaderComponent)
      ) : (
        <ActivitySectionTitle title={t('supporters.list.title')} count={supportersCount} />
      )}
      {setSorting && (
        <View style={styles.orders}>
          <PressableChip
            title={t('supporters.list.sortTop')}
            active={isByCredits}
            onPress={() => setSorting(ItemSupporterSort.CreditsDesc)}
          />
          <PressableChip
            title={t('supporters.list.sortNewest')}
            active={sort === ItemSupporterSort.CollectedAtDesc}
            onPress={() => setSorting(ItemSupporterSort.CollectedAtDesc)}
          />
        </View>
      )}
    </View>
  );

  return (
    <BaseInfiniteList
      {...list}
      ListHeaderComponent={header}
      waiting={<WaitingRows row={ProfileListTileSkeleton} gap={12} />}
      empty={<Placeholder glyph="discs" title={t('supporters.list.nobody')} />}
      renderItem={({ item, index }) => (
        <SupporterItem
          {...item}
          commentLayout={commentLayoutEnabled}
          showTopSupporterBadge={isByCredits && index === 0}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  orders: { flexDirection: 'row', gap: 8, marginBottom: 20 },
});
