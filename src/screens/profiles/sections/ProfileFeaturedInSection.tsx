import { StyleSheet, View } from 'react-native';

import {
  useGetPublicProfileGridsQuery,
  type GetPublicProfileGridsQuery,
} from '#/api/oblune/graphql/generated';
import { FeaturedInItem, SkeletonFeaturedInItem } from '#/components/collectables/FeaturedInItem';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { openInTab } from '#/navigation/openInTab';
import { transformPaginatedGrids } from '#/transformers/item/transformGrid';
import { FEATURED_IN_LIST_PREVIEW_LIMIT } from '#/transformers/paging/paging';
import { LoadedSection } from '../ProfileSection';

const selectWalls = ({ publicProfileGrids }: GetPublicProfileGridsQuery) =>
  transformPaginatedGrids(publicProfileGrids);

/** Others' walls on which an artist's releases hang. */
export function ProfileFeaturedInSection() {
  const { t } = useLocalization();
  const { profileId } = useRouteProfileParams();
  const walls = useGetPublicProfileGridsQuery(
    { profileId, take: FEATURED_IN_LIST_PREVIEW_LIMIT },
    { select: selectWalls },
  );
  return (
    <LoadedSection
      of={walls}
      title={t('profile.sections.featuredIn.title')}
      getHeader={({ total }) => ({
        superscript: total,
        onShowAllPress:
          total > FEATURED_IN_LIST_PREVIEW_LIMIT
            ? () => openInTab('FeaturedIn', { featuredInCount: total, profileId })
            : undefined,
      })}
      isEmpty={({ data }) => data.length === 0}
      waiting={
        <View style={styles.walls}>
          {Array.from({ length: FEATURED_IN_LIST_PREVIEW_LIMIT }, (_, place) => (
            <SkeletonFeaturedInItem key={place} index={place} />
          ))}
        </View>
      }
    >
      {({ data }) => (
        <View style={styles.walls}>
          {data.map((wall, index) => (
            <FeaturedInItem key={wall.gridId} index={index} item={wall} />
          ))}
        </View>
      )}
    </LoadedSection>
  );
}

const styles = StyleSheet.create({ walls: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 } });
