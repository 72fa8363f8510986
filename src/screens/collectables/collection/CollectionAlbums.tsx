import { CollectableListItem } from '#/components/collectables/CollectableListItem';
import { useGetOwnedPaginatedAlbumItems } from '#/hooks/profiles/useOwnedItems';
import { navigateToAlbumItem } from '#/navigation/navigateTo';
import { CollectionList } from './CollectionList';

export function CollectionAlbums({ profileId }: { profileId: number }) {
  const { data, ...query } = useGetOwnedPaginatedAlbumItems({ profileId });
  return (
    <CollectionList
      {...query}
      items={data}
      renderItem={({ item }) => (
        <CollectableListItem
          item={item}
          onPress={({ itemId, itemReleaseId }) => void navigateToAlbumItem({ itemId, itemReleaseId })}
        />
      )}
    />
  );
}
