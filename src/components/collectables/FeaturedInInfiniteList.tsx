import { StyleSheet } from 'react-native';

import { BaseInfiniteList, type BaseInfiniteListProps } from '#/components/lists/BaseInfiniteList';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { SPACING_VERTICAL } from '#/theme/spacing';
import type { Grid } from '#/transformers/item/types';
import { FEATURED_IN_LIST_PREVIEW_LIMIT } from '#/transformers/paging/paging';
import { ActivitySectionTitle } from './ActivitySectionTitle';
import { FeaturedInItem, SkeletonFeaturedInItem } from './FeaturedInItem';

interface Props extends Omit<BaseInfiniteListProps<Grid>, 'renderItem' | 'data'> {
  data?: readonly Grid[] | null;
  /** Shown beside the title. */
  featuredInCount?: number;
}

/** Walls in small, three in a line. */
export function FeaturedInInfiniteList({ data, featuredInCount, ...list }: Props) {
  const { t } = useLocalization();
  return (
    <BaseInfiniteList<Grid>
      ListHeaderComponent={<ActivitySectionTitle title={t('profile.featuredIn')} count={featuredInCount} />}
      {...list}
      data={data ?? []}
      numColumns={3}
      skeletonCount={FEATURED_IN_LIST_PREVIEW_LIMIT}
      ItemSeparatorComponent={null}
      columnWrapperStyle={styles.line}
      renderItem={({ item, index }) =>
        item ? <FeaturedInItem item={item} index={index} /> : <SkeletonFeaturedInItem index={index} />
      }
    />
  );
}

const styles = StyleSheet.create({ line: { marginBottom: SPACING_VERTICAL[24] } });
