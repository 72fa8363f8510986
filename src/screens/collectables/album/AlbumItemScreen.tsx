import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { CollectorsPreview } from '#/components/collectables/CollectorsPreview';
import { FeaturedInPreview } from '#/components/collectables/FeaturedInPreview';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { OBText } from '#/components/text/OBText';
import { useGetItemFeaturedIn } from '#/hooks/collectables/useFeaturedInWalls';
import { useGetItemIncludingRelations } from '#/hooks/collectables/useGetItem';
import { useGetItemSupporters } from '#/hooks/collectables/useGetItemSupporters';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { ScreenProps } from '#/navigation/routes';
import { MainStyles } from '#/theme/layout';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import { isAlbumItem } from '#/transformers/item/itemTypes';
import { CollectableAlbumList } from './CollectableAlbumList';

export function AlbumItemScreen({ route, navigation }: ScreenProps<'AlbumItem'>) {
  const { t } = useLocalization();
  const { item, isLoading, isError, refetch } = useGetItemIncludingRelations(route.params);
  const paddingBottom = useContentBottomPadding();
  const title = item?.name;

  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  if (isLoading) {
    return (
      <View style={MainStyles.fillCenter}>
        <ObluneActivityIndicator />
      </View>
    );
  }
  if (isError) return <ErrorPlaceholder onRetry={refetch} />;
  if (!isAlbumItem(item)) {
    return (
      <View style={MainStyles.fillCenter}>
        <OBText variant="14RegularParagraph">{t('album.notFound')}</OBText>
      </View>
    );
  }
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom }]}
    >
      <CollectableAlbumList album={item} tracks={item.tracks} />
      <AlbumActivity {...item} />
    </ScrollView>
  );
}

/** Who collected the album, and on whose walls it hangs. */
function AlbumActivity({ itemId, itemReleaseId }: { itemId: number; itemReleaseId: number }) {
  const supporters = useGetItemSupporters({ itemId, itemReleaseId });
  const walls = useGetItemFeaturedIn({ itemId, itemReleaseId });
  return (
    <View>
      <CollectorsPreview
        itemReleaseId={itemReleaseId}
        supporters={supporters.data}
        total={supporters.total}
        isLoading={supporters.isLoading}
        onCollectorPress={({ profileId }) => void navigateToProfile({ profileId })}
      />
      <FeaturedInPreview
        featuredIn={walls.featuredIn}
        count={walls.featuredInCount}
        isLoading={walls.isLoading}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: SPACING_VERTICAL[40],
    paddingTop: SPACING_VERTICAL[16],
    paddingHorizontal: SPACING_HORIZONTAL[16],
  },
});
