import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';

import { CloseableActivitySectionTitle } from '#/components/collectables/ActivitySectionTitle';
import { FeaturedInInfiniteList } from '#/components/collectables/FeaturedInInfiniteList';
import { ItemSupportersInfiniteList } from '#/components/collectables/ItemSupportersInfiniteList';
import { useGetItemFeaturedIn } from '#/hooks/collectables/useFeaturedInWalls';
import { useGetItemSupporters } from '#/hooks/collectables/useGetItemSupporters';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { TranslationKey } from '#/localization/translator';
import { PlayerSheetList } from '../sheet/PlayerSheetList';
import type { PlayerSheetParamList } from '../sheet/playerSheetRoutes';
import { PlayerListStyles } from '../sheet/playerSheetStyles';

/** What makes a list one of the player's sheet. */
function useSheetList(title: TranslationKey, count?: number) {
  const { t } = useLocalization();
  const { goBack } = useNavigation();
  return {
    BaseListComponent: PlayerSheetList,
    contentContainerStyle: PlayerListStyles.contentContainer,
    ListHeaderComponent: <CloseableActivitySectionTitle title={t(title)} count={count} onClose={goBack} />,
  };
}

export function PlayerCollectorsSheet() {
  const { collectorsCount, ...release } =
    useRoute<RouteProp<PlayerSheetParamList, 'PlayerCollectors'>>().params;
  const supporters = useGetItemSupporters(release);
  return (
    <ItemSupportersInfiniteList
      {...useSheetList('supporters.section.title', collectorsCount)}
      of={supporters}
      sort={supporters.sort}
      setSorting={supporters.setSorting}
      refreshing={supporters.isRefetching}
      onRefresh={() => void supporters.refresh()}
      commentLayoutEnabled
    />
  );
}

const NO_RELEASE = { itemId: 0, itemReleaseId: 0 };

export function PlayerFeaturedInSheet() {
  const { params = NO_RELEASE } = useRoute<RouteProp<PlayerSheetParamList, 'PlayerFeaturedIn'>>();
  const walls = useGetItemFeaturedIn(params);
  return (
    <FeaturedInInfiniteList
      {...useSheetList('profile.featuredIn', walls.featuredInCount)}
      of={walls}
      refreshing={walls.isRefetching}
      onRefresh={() => void walls.refresh()}
    />
  );
}
