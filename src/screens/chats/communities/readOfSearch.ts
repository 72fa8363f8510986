import type { useSearch } from '#/hooks/search/useSearch';

/** How a search stands. Before anything has been typed, there is nothing to wait for. */
export const readOfSearch = ({ data, error, isInitialLoading, refetch }: ReturnType<typeof useSearch>) => ({
  data: data ?? (error || isInitialLoading ? undefined : []),
  error,
  refetch,
});
