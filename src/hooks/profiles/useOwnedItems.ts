import type { InfiniteData } from '@tanstack/react-query';
import { useState } from 'react';

import {
  GetOwnedPaginatedItemsDocument,
  ResourceType,
  useGetOwnedPaginatedItemsQuery,
  type GetOwnedPaginatedItemsQuery,
  type ItemFragment,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { usePages } from '#/hooks/lists/usePages';
import { transformAlbumItems, transformTrackItems } from '#/transformers/item/transformItem';
import type { AlbumItem, AnyItem, TrackItem } from '#/transformers/item/types';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';
import { ArrayUtils } from '#/utils/ArrayUtils';

type ItemsPage = GetOwnedPaginatedItemsQuery['ownedPaginatedItems'];

interface OnePage {
  profileId?: number | null;
  skip?: number;
  take?: number;
}

interface EndlessList {
  profileId?: number | null;
  take?: number;
}

/** Whoever reads it gets a new object only when something in it has changed. */
function useKept<Result extends object>(result: Result) {
  const [kept, setKept] = useState(result);
  const isSame = Object.entries(result).every(([key, value]) => value === kept[key as keyof Result]);
  if (!isSame) setKept(result);
  return isSame ? kept : result;
}

/**
 * The cache keeps the backend's records, not the models: a list restored from the phone's storage holds its
 * dates as strings.
 */
function createOwnedItemsHooks<Item extends AnyItem>(
  resource: ResourceType,
  transform: (records: ItemFragment[]) => Item[],
) {
  const toItems = (pages: readonly ItemsPage[]) =>
    ArrayUtils.uniqueBy(
      pages.flatMap(({ data }) => transform(data)),
      ({ itemId, itemReleaseId }) => `${itemId}-${itemReleaseId}`,
    );
  const selectPage = ({ ownedPaginatedItems: page }: GetOwnedPaginatedItemsQuery) => ({
    data: toItems([page]),
    total: page.total,
  });
  const selectPages = ({ pages }: InfiniteData<ItemsPage>) => ({
    data: toItems(pages),
    total: pages[0]?.total ?? 0,
  });
  const NONE: { data: Item[]; total: number } = { data: [], total: 0 };

  /** One page; all who read the same one share its request. */
  function usePage({ profileId, skip, take }: OnePage) {
    const variables = {
      profileId: profileId ?? 0,
      resource,
      ...(skip !== undefined && { skip }),
      ...(take !== undefined && { take }),
    };
    const query = useGetOwnedPaginatedItemsQuery(variables, {
      select: selectPage,
      enabled: variables.profileId > 0,
    });
    return useKept({ ...query, ...(query.data ?? NONE) });
  }

  /** The whole list, as far as it has been scrolled. */
  function useList({ profileId, take = DEFAULT_TAKE_LIST }: EndlessList) {
    const variables = { profileId: profileId ?? 0, resource };
    const query = usePages({
      queryKey: [InvalidateQueryKeys.GetOwnedPaginatedItems, 'infinite', variables],
      queryFn: async ({ pageParam: skip }) =>
        (await obluneFetch(GetOwnedPaginatedItemsDocument, { ...variables, skip, take })())
          .ownedPaginatedItems,
      initialPageParam: 0,
      // By what the backend sent: a full page of repeats is still a full page.
      getNextPageParam: ({ data }, pages) => (data.length < take ? undefined : pages.length * take),
      select: selectPages,
      enabled: variables.profileId > 0,
    });
    return useKept({ ...query, ...(query.data ?? NONE) });
  }
  return { usePage, useList };
}

const tracks = createOwnedItemsHooks<TrackItem>(ResourceType.Track, transformTrackItems);
const albums = createOwnedItemsHooks<AlbumItem>(ResourceType.Album, transformAlbumItems);

export const useGetOwnedPaginatedTrackItems = tracks.usePage;
export const useGetOwnedPaginatedAlbumItems = albums.usePage;
export const useGetOwnedPaginatedTrackItemsInfinite = tracks.useList;
export const useGetOwnedPaginatedAlbumItemsInfinite = albums.useList;
