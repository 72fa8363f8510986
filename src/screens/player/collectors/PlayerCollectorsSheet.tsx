import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';

import { CloseableActivitySectionTitle } from '#/components/collectables/ActivitySectionTitle';
import { ItemSupportersInfiniteList } from '#/components/collectables/ItemSupportersInfiniteList';
import { useGetItemSupporters } from '#/hooks/collectables/useGetItemSupporters';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { PlayerSheetList } from '../sheet/PlayerSheetList';
import type { PlayerSheetParamList } from '../sheet/playerSheetRoutes';
import { PlayerListStyles } from '../sheet/playerSheetStyles';

export function PlayerCollectorsSheet() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { itemId, itemReleaseId, collectorsCount } =
    useRoute<RouteProp<PlayerSheetParamList, 'PlayerCollectors'>>().params;
  const supporters = useGetItemSupporters({ itemId, itemReleaseId });
  return (
    <ItemSupportersInfiniteList
      of={supporters}
      sort={supporters.sort}
      setSorting={supporters.setSorting}
      refreshing={supporters.isRefetching}
      onRefresh={() => void supporters.refresh()}
      BaseListComponent={PlayerSheetList}
      contentContainerStyle={PlayerListStyles.contentContainer}
      commentLayoutEnabled
      ListHeaderComponent={
        <CloseableActivitySectionTitle
          title={t('supporters.section.title')}
          count={collectorsCount}
          onClose={navigation.goBack}
        />
      }
    />
  );
}
