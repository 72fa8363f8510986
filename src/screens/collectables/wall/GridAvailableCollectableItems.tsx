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
import { usePagedList } from '#/hooks/lists/usePagedList';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformTrackItems } from '#/transformers/item/transformItem';
import type { TrackItem } from '#/transformers/item/types';
import { DEFAULT_TAKE_LIST as TAKE, getNextSkipOf } from '#/transformers/paging/paging';

/** The active profile's collected tracks that don't hang on its wall. Each visit starts afresh. */
function usePaginatedGridAvailableCollectableItems({ ignoreIds }: { ignoreIds: readonly number[] }) {
  const profileId = useActiveProfileId() ?? 0;
  const collected = usePagedList({
    queryKey: ['GridAvailableCollectableItems', { profileId }],
    async fetchPage(skip) {
      const variables = { profileId, resource: ResourceType.Track, skip, take: TAKE };
      const answer = await obluneFetch(GetOwnedPaginatedItemsDocument, variables)();
      return transformTrackItems(answer.ownedPaginatedItems.data);
    },
    getNextSkip: getNextSkipOf(TAKE),
    complaint: 'Error fetching collected tracks',
    enabled: profileId > 0,
    gcTime: 0,
  });
  return {
    ...collected,
    data: (collected.data?.pages.flat() ?? []).filter(
      ({ itemReleaseId }) => !ignoreIds.includes(itemReleaseId),
    ),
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
