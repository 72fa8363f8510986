import { StyleSheet, View } from 'react-native';

import { SectionHeader } from '#/components/header/SectionHeader';
import { ObluneImage } from '#/components/images/ObluneImage';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { WithExplicitIcon } from '#/components/tags/WithExplicitIcon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetOwnedPaginatedAlbumItemsInfinite } from '#/hooks/profiles/useOwnedItems';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import { navigateToAlbumItem } from '#/navigation/navigateTo';
import type { ScreenProps } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import { formatDate } from '#/transformers/formatting/moments';
import type { AlbumItem } from '#/transformers/item/types';
import { OwnedItemsList } from './OwnedItemsList';

export function AlbumsScreen({ route }: ScreenProps<'ProfileAlbums'>) {
  const { profileId } = route.params;
  const { t } = useLocalization();
  const albums = useGetOwnedPaginatedAlbumItemsInfinite({ profileId });
  useOwnerTitle(profileId);
  return (
    <OwnedItemsList
      of={albums}
      none="noAlbums"
      ListHeaderComponent={<SectionHeader title={t('profile.sections.albums.title')} />}
      waiting={<WaitingRows row={AlbumScreenItemSkeleton} count={6} gap={12} />}
      renderItem={({ item }) => <AlbumScreenItem item={item} />}
    />
  );
}

function AlbumScreenItem({ item }: { item: AlbumItem }) {
  const { t } = useLocalization();
  const { itemId, itemReleaseId, artwork, name, explicit, releaseDate } = item;
  const year = formatDate(releaseDate, 'yyyy');
  return (
    <PressableOpacity
      haptic="selection"
      onPress={() => void navigateToAlbumItem({ itemId, itemReleaseId })}
      style={styles.row}
    >
      <ObluneImage source={artwork} style={styles.artwork} />
      <View style={styles.texts}>
        <WithExplicitIcon isExplicit={explicit}>
          <OBText variant="14BoldParagraph" numberOfLines={2} style={styles.shrink}>
            {name}
          </OBText>
        </WithExplicitIcon>
        {!!year && (
          <OBText variant="12RegularParagraph" color={Color.WHITE_50} numberOfLines={1}>
            {t('profile.sections.albums.year', { year })}
          </OBText>
        )}
      </View>
    </PressableOpacity>
  );
}

const AlbumScreenItemSkeleton = () => (
  <View style={styles.row}>
    <Skeleton width={SIZE} height={SIZE} />
    <View style={styles.texts}>
      <Skeleton width={160} height={14} />
      <Skeleton width={80} height={14} />
    </View>
  </View>
);

const SIZE = 100;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  artwork: { width: SIZE, height: SIZE, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  shrink: { flexShrink: 1, minWidth: 0 },
});
