import type { QueryKey } from '@tanstack/react-query';

import {
  GetItemGridsDocument,
  GetPublicProfileGridsDocument,
  type PaginatedGridsFragment,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { transformPaginatedGrids } from '#/transformers/item/transformGrid';
import { DEFAULT_TAKE_LIST, getNextSkipParam } from '#/transformers/paging/paging';

interface PageOfWalls {
  skip: number;
  take: number;
}

function usePagedWalls(
  queryKey: QueryKey,
  enabled: boolean,
  fetchPage: (page: PageOfWalls) => Promise<PaginatedGridsFragment>,
) {
  const { data, ...query } = usePagedList({
    queryKey,
    fetchPage: async (skip) => transformPaginatedGrids(await fetchPage({ skip, take: DEFAULT_TAKE_LIST })),
    getNextSkip: getNextSkipParam,
    complaint: 'Error fetching walls',
    enabled,
  });
  return {
    ...query,
    /** Null before the first page. */
    data: data?.pages.flatMap((page) => page.data) ?? null,
    total: data?.pages[0]?.total ?? 0,
  };
}

/** The walls on which a release hangs. */
export function useGetItemFeaturedIn({ itemId, itemReleaseId }: { itemId: number; itemReleaseId: number }) {
  const { total, ...walls } = usePagedWalls(
    [InvalidateQueryKeys.GetItemGrids, { itemId, itemReleaseId }],
    itemId > 0 && itemReleaseId > 0,
    async (page) => (await obluneFetch(GetItemGridsDocument, { itemId, itemReleaseId, ...page })()).itemGrids,
  );
  return { ...walls, featuredIn: walls.data ?? [], featuredInCount: total };
}

/** The walls on which something of a profile hangs. */
export const useGetPaginatedPublicProfileGrids = ({ profileId }: { profileId: number }) =>
  usePagedWalls(
    [InvalidateQueryKeys.GetPublicProfileGrids, { profileId }],
    profileId > 0,
    async (page) =>
      (await obluneFetch(GetPublicProfileGridsDocument, { profileId, ...page })()).publicProfileGrids,
  );
