import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';

import { CloseableActivitySectionTitle } from '#/components/collectables/ActivitySectionTitle';
import { FeaturedInInfiniteList } from '#/components/collectables/FeaturedInInfiniteList';
import { useGetItemFeaturedIn } from '#/hooks/collectables/useFeaturedInWalls';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { PlayerSheetList } from '../sheet/PlayerSheetList';
import type { PlayerSheetParamList } from '../sheet/playerSheetRoutes';
import { PlayerListStyles } from '../sheet/playerSheetStyles';

const NO_RELEASE = { itemId: 0, itemReleaseId: 0 };

export function PlayerFeaturedInSheet() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { params = NO_RELEASE } = useRoute<RouteProp<PlayerSheetParamList, 'PlayerFeaturedIn'>>();
  const walls = useGetItemFeaturedIn(params);
  return (
    <FeaturedInInfiniteList
      of={walls}
      refreshing={walls.isRefetching}
      onRefresh={() => void walls.refresh()}
      BaseListComponent={PlayerSheetList}
      contentContainerStyle={PlayerListStyles.contentContainer}
      ListHeaderComponent={
        <CloseableActivitySectionTitle
          title={t('profile.featuredIn')}
          count={walls.featuredInCount}
          onClose={navigation.goBack}
        />
      }
    />
  );
}
