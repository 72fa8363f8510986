import { StyleSheet, View } from 'react-native';

import { BaseInfiniteList } from '#/components/lists/BaseInfiniteList';
import type { InfiniteQueryFlatListProps } from '#/components/lists/InfiniteQueryFlatList';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { Grid } from '#/transformers/item/types';
import { FEATURED_IN_LIST_PREVIEW_LIMIT } from '#/transformers/paging/paging';
import { ActivitySectionTitle } from './ActivitySectionTitle';
import { FeaturedInItem, SkeletonFeaturedInItem } from './FeaturedInItem';

interface Props extends Omit<InfiniteQueryFlatListProps<Grid>, 'renderItem' | 'empty'> {
  /** Shown beside the title. */
  featuredInCount?: number;
}

/** Walls in small, three in a line. */
export function FeaturedInInfiniteList({ featuredInCount, ...list }: Props) {
  const { t } = useLocalization();
  return (
    <BaseInfiniteList
      ListHeaderComponent={<ActivitySectionTitle title={t('profile.featuredIn')} count={featuredInCount} />}
      {...list}
      numColumns={3}
      ItemSeparatorComponent={null}
      columnWrapperStyle={styles.line}
      waiting={<WaitingWalls />}
      empty={<Placeholder glyph="grid" title={t('profile.featuredInNothing')} />}
      renderItem={({ item, index }) => <FeaturedInItem item={item} index={index} />}
    />
  );
}

const WaitingWalls = () => (
  <View style={styles.waiting}>
    {Array.from({ length: FEATURED_IN_LIST_PREVIEW_LIMIT }, (_, index) => (
      <SkeletonFeaturedInItem key={index} index={index} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { marginBottom: 24 },
  waiting: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24 },
});
