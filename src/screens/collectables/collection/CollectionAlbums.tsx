import { CollectableListItem } from '#/components/collectables/CollectableListItem';
import { useGetOwnedPaginatedAlbumItemsInfinite } from '#/hooks/profiles/useOwnedItems';
import { navigateToAlbumItem } from '#/navigation/navigateTo';
import { OwnedItemsList } from './OwnedItemsList';

export function CollectionAlbums({ profileId }: { profileId: number }) {
  const albums = useGetOwnedPaginatedAlbumItemsInfinite({ profileId });
  return (
    <OwnedItemsList
      of={albums}
      none="empty"
      renderItem={({ item }) => (
        <CollectableListItem
          item={item}
          onPress={({ itemId, itemReleaseId }) => void navigateToAlbumItem({ itemId, itemReleaseId })}
        />
      )}
    />
  );
}
