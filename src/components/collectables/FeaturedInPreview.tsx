import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { MarginView } from '#/components/layout/MarginView';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { Grid } from '#/transformers/item/types';
import { FEATURED_IN_LIST_PREVIEW_LIMIT } from '#/transformers/paging/paging';
import { ActivitySectionTitle } from './ActivitySectionTitle';
import { FeaturedInItem, SkeletonFeaturedInItem } from './FeaturedInItem';
import { generateNull } from './generateNull';

interface Props {
  featuredIn?: readonly Grid[];
  count: number;
  isLoading: boolean;
  /** Given when it didn't load. */
  onRetry?(): unknown;
  /** Opens the owner's profile when left out. */
  onFeaturedInPress?(wall: Grid): void;
  /** Opens the whole list; without it there is no link. */
  onShowAllPress?(): void;
  opacity?: SharedValue<number>;
}

/** The first walls on which a release hangs; nothing when it hangs nowhere. */
export function FeaturedInPreview({
  featuredIn = [],
  count,
  isLoading,
  onRetry,
  onFeaturedInPress,
  onShowAllPress,
  opacity,
}: Props) {
  const { t } = useLocalization();
  const walls = isLoading
    ? generateNull(FEATURED_IN_LIST_PREVIEW_LIMIT)
    : featuredIn.slice(0, FEATURED_IN_LIST_PREVIEW_LIMIT);
  if (walls.length === 0 && !onRetry) return null;

  return (
    <MarginView mt={20} mb={20} opacity={opacity}>
      <ActivitySectionTitle
        title={t('player.sections.featuredIn')}
        count={count}
        enableShowAll={!!onShowAllPress && count > FEATURED_IN_LIST_PREVIEW_LIMIT}
        onShowAllPress={onShowAllPress}
      />
      {onRetry && <ErrorPlaceholder size="section" onRetry={onRetry} />}
      <View style={styles.walls}>
        {walls.map((wall, index) =>
          wall ? (
            <FeaturedInItem key={wall.gridId} item={wall} index={index} onPress={onFeaturedInPress} />
          ) : (
            <SkeletonFeaturedInItem key={index} index={index} />
          ),
        )}
      </View>
    </MarginView>
  );
}

const styles = StyleSheet.create({
  walls: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24 },
});
