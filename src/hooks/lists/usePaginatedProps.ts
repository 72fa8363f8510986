import {
  useInfiniteQuery,
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';

import { useFirstPage } from './useFirstPage';

interface PaginatedPropsInput<Row> {
  key: QueryKey;
  fetchData(page: number): Promise<Row[]>;
  initialPageNumber?: number;
  /** A page with fewer rows is the last one. */
  pageSize?: number;
  enabled?: boolean;
  options?: Omit<
    UseInfiniteQueryOptions<Row[], Error, InfiniteData<Row[], number>, QueryKey, number>,
    'queryKey' | 'queryFn' | 'initialPageParam' | 'getNextPageParam' | 'enabled' | 'select'
  >;
}

/** A paged query whose pages are lists. Without a page's size known, an empty one ends it. */
export function usePaginatedProps<Row>({
  key,
  fetchData,
  initialPageNumber = 1,
  pageSize = 1,
  enabled = true,
  options,
}: PaginatedPropsInput<Row>) {
  useFirstPage(key);
  const query = useInfiniteQuery<Row[], Error, InfiniteData<Row[], number>, QueryKey, number>({
    ...options,
    queryKey: key,
    queryFn: ({ pageParam }) => fetchData(pageParam),
    initialPageParam: initialPageNumber,
    getNextPageParam: (lastPage, pages) =>
      lastPage.length >= pageSize ? initialPageNumber + pages.length : undefined,
    enabled,
  });
  const hasOwnData = !!query.data && !query.isPlaceholderData;
  return {
    ...query,
    data: query.data?.pages.flat() ?? [],
    // A refetch keeps the rows, and with them the scroll position.
    isLoadingInitialData: query.isFetching && !query.isFetchingNextPage && !hasOwnData,
  };
}
