import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CollectorsPreview } from '#/components/collectables/CollectorsPreview';
import { FeaturedInPreview } from '#/components/collectables/FeaturedInPreview';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useGetItemFeaturedIn } from '#/hooks/collectables/useFeaturedInWalls';
import { useGetItemIncludingRelations } from '#/hooks/collectables/useGetItem';
import { useGetItemSupporters } from '#/hooks/collectables/useGetItemSupporters';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useReadState, type Read } from '#/hooks/query/useReadState';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { ScreenProps } from '#/navigation/routes';
import { isAlbumItem } from '#/transformers/item/itemTypes';
import { AlbumSkeleton } from './AlbumSkeleton';
import { CollectableAlbumList } from './CollectableAlbumList';

export function AlbumItemScreen({ route, navigation }: ScreenProps<'AlbumItem'>) {
  const { t } = useLocalization();
  const { item, ...query } = useGetItemIncludingRelations(route.params);
  const paddingBottom = useContentBottomPadding();
  const title = item?.name;

  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  return (
    <Loaded
      of={{ ...query, data: query.data && (isAlbumItem(item) ? item : null) }}
      waiting={<AlbumSkeleton />}
      empty={<Placeholder glyph="discs" title={t('album.notFound')} />}
    >
      {(album) => (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom }]}
        >
          <CollectableAlbumList album={album} tracks={album.tracks} />
          <AlbumActivity {...album} />
        </ScrollView>
      )}
    </Loaded>
  );
}

function useSectionState(section: Read<unknown>) {
  const state = useReadState(section);
  return {
    isLoading: state === 'waiting',
    onRetry: state === 'failed' ? () => section.refetch() : undefined,
  };
}

/** Who collected the album, and on whose walls it hangs. */
function AlbumActivity({ itemId, itemReleaseId }: { itemId: number; itemReleaseId: number }) {
  const supporters = useGetItemSupporters({ itemId, itemReleaseId });
  const walls = useGetItemFeaturedIn({ itemId, itemReleaseId });
  const supportersState = useSectionState(supporters);
  const wallsState = useSectionState(walls);
  return (
    <View>
      <CollectorsPreview
        itemReleaseId={itemReleaseId}
        supporters={supporters.data}
        total={supporters.total}
        {...supportersState}
        onCollectorPress={({ profileId }) => void navigateToProfile({ profileId })}
      />
      <FeaturedInPreview featuredIn={walls.featuredIn} count={walls.featuredInCount} {...wallsState} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 40, paddingTop: 16, paddingHorizontal: 16 },
});
