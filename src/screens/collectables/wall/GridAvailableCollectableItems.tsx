import { useState } from 'react';

import { GetOwnedPaginatedItemsDocument, ResourceType } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { CollectableListItem } from '#/components/collectables/CollectableListItem';
import { Icon } from '#/components/icons/Icon';
import { BaseInfiniteList } from '#/components/lists/BaseInfiniteList';
import { DefaultEmptyPlaceholder } from '#/components/placeholders/DefaultEmptyPlaceholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { PlayableCollectableListItemSkeleton } from '#/components/collectables/PlayableCollectableListItem';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useProfileGrid } from '#/hooks/collectables/useProfileGrid';
import { usePaginatedProps } from '#/hooks/lists/usePaginatedProps';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformTrackItems } from '#/transformers/item/transformItem';
import type { TrackItem } from '#/transformers/item/types';

const AvailableListRequestChunkSize = 20;

/** The active profile's collected tracks that don't hang on its wall. Each visit starts afresh. */
function usePaginatedGridAvailableCollectableItems({ ignoreIds }: { ignoreIds: readonly number[] }) {
  const profileId = useActiveProfileId() ?? 0;
  const collected = usePaginatedProps({
    key: ['GridAvailableCollectableItems', { profileId }],
    async fetchData(page) {
      const place = { skip: page * AvailableListRequestChunkSize, take: AvailableListRequestChunkSize };
      const variables = { profileId, resource: ResourceType.Track, ...place };
      const answer = await obluneFetch(GetOwnedPaginatedItemsDocument, variables)();
      return transformTrackItems(answer.ownedPaginatedItems.data);
    },
    initialPageNumber: 0,
    pageSize: AvailableListRequestChunkSize,
    enabled: profileId > 0,
    options: { gcTime: 0 },
  });
  return {
    ...collected,
    data: collected.data.filter(({ itemReleaseId }) => !ignoreIds.includes(itemReleaseId)),
  };
}

interface Props {
  /** The track that is on its way to the wall. */
  picked?: TrackItem;
  onItemPress(item: TrackItem): void;
}

/** A list to pick a track from that is to hang on the wall. */
export function GridAvailableCollectableItems({ picked, onItemPress }: Props) {
  const { grid, placedIds, ...query } = useProfileGrid();
  const [wall, setWall] = useState({ grid, placedIds });
  // The picked track hangs on the wall at once, but the list stands still until the backend has agreed.
  if (!picked && wall.grid !== grid) setWall({ grid, placedIds });
  const tracks = usePaginatedGridAvailableCollectableItems({ ignoreIds: wall.placedIds });
  return (
    <BaseInfiniteList<TrackItem>
      // Without the wall it isn't known what is free, and a track could end up there twice.
      of={grid ? tracks : { ...query, data: undefined }}
      waiting={<WaitingRows row={PlayableCollectableListItemSkeleton} gap={12} />}
      empty={<DefaultEmptyPlaceholder />}
      showsVerticalScrollIndicator={false}
      renderItem={({ item }) => (
        <CollectableListItem
          item={item}
          onPress={onItemPress}
          trailing={
            item.itemReleaseId === picked?.itemReleaseId ? (
              <ObluneActivityIndicator size="small" />
            ) : (
              // For touches it belongs to the row, which screen readers already announce.
              <PressableOpacity
                aria-hidden
                focusable={false}
                haptic="selection"
                hitSlop={10}
                onPress={() => onItemPress(item)}
              >
                <Icon name="gridAdd" size={24} />
              </PressableOpacity>
            )
          }
        />
      )}
    />
  );
}
