import { StyleSheet, View } from 'react-native';

import {
  useGetPublicProfileGridsQuery,
  type GetPublicProfileGridsQuery,
} from '#/api/oblune/graphql/generated';
import { FeaturedInItem, SkeletonFeaturedInItem } from '#/components/collectables/FeaturedInItem';
import { SectionHeader } from '#/components/header/SectionHeader';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { openInTab } from '#/navigation/openInTab';
import { transformPaginatedGrids } from '#/transformers/item/transformGrid';
import { FEATURED_IN_LIST_PREVIEW_LIMIT } from '#/transformers/paging/paging';
import { ProfileSection } from '../ProfileSection';

const selectWalls = ({ publicProfileGrids }: GetPublicProfileGridsQuery) =>
  transformPaginatedGrids(publicProfileGrids);

/** Others' walls on which an artist's releases hang. */
export function ProfileFeaturedInSection() {
  const { t } = useLocalization();
  const { profileId = 0 } = useRouteProfileParams();
  const { data, isLoading } = useGetPublicProfileGridsQuery(
    { profileId, take: FEATURED_IN_LIST_PREVIEW_LIMIT },
    { enabled: profileId > 0, select: selectWalls },
  );
  if (isLoading) {
    return (
      <ProfileSection>
        <Skeleton width={200} height={27} style={styles.title} />
        <View style={styles.walls}>
          {Array.from({ length: FEATURED_IN_LIST_PREVIEW_LIMIT }, (_, place) => (
            <SkeletonFeaturedInItem key={place} index={place} />
          ))}
        </View>
      </ProfileSection>
    );
  }
  if (!data || data.data.length === 0) return null;
  const showAll = () => openInTab('FeaturedIn', { featuredInCount: data.total, profileId });
  return (
    <ProfileSection>
      <SectionHeader
        title={t('profile.sections.featuredIn.title')}
        superscript={data.total}
        onShowAllPress={data.total > FEATURED_IN_LIST_PREVIEW_LIMIT ? showAll : undefined}
      />
      <View style={styles.walls}>
        {data.data.map((wall, index) => (
          <FeaturedInItem key={wall.gridId} index={index} item={wall} />
        ))}
      </View>
    </ProfileSection>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  walls: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
});
