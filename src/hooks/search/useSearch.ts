import type { QueryKey } from '@tanstack/react-query';

import { useEndReached } from '#/hooks/lists/useEndReached';
import { usePages } from '#/hooks/lists/usePages';
import { DEFAULT_TAKE_LIST, getNextSkipOf } from '#/transformers/paging/paging';

interface Page {
  query: string;
  skip: number;
  take: number;
}

interface Search<Row> {
  key: QueryKey;
  query: string;
  fetchRows(page: Page): Promise<Row[]>;
  enabled?: boolean;
}

/** Searches page by page. An empty text usually finds nothing, and results are dropped once nobody looks at them. */
export function useSearch<Row>({ key, query, fetchRows, enabled = query.length > 0 }: Search<Row>) {
  const search = usePages({
    queryKey: key,
    queryFn: ({ pageParam: skip }) => fetchRows({ query, skip, take: DEFAULT_TAKE_LIST }),
    initialPageParam: 0,
    getNextPageParam: getNextSkipOf(DEFAULT_TAKE_LIST),
    enabled,
    gcTime: 0,
  });
  const fetchNextPage = useEndReached(search);

  return {
    query,
    // Before anything has been typed, there is nothing to wait for.
    data: search.data?.pages.flat() ?? (enabled ? undefined : []),
    isInitialLoading: search.isLoading,
    // Offline, nothing fails: the request waits.
    error: search.error ?? search.isPaused,
    errorUpdateCount: search.errorUpdateCount,
    hasNextPage: search.hasNextPage,
    isFetchingNextPage: search.isFetchingNextPage,
    fetchNextPage,
    refetch: search.refetch,
  };
}
