import type { useSearch } from '#/hooks/search/useSearch';

/** How a search stands. Before anything has been typed, there is nothing to wait for. */
export const readOfSearch = ({ data, isInitialLoading, ...search }: ReturnType<typeof useSearch>) => ({
  ...search,
  data: data ?? (search.error || isInitialLoading ? undefined : []),
});
