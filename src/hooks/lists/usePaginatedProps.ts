import {
  useInfiniteQuery,
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';

interface PaginatedPropsInput<Row> {
  key: QueryKey;
  fetchData(page: number): Promise<Row[]>;
  initialPageNumber?: number;
  enabled?: boolean;
  options?: Omit<
    UseInfiniteQueryOptions<Row[], Error, InfiniteData<Row[], number>, QueryKey, number>,
    'queryKey' | 'queryFn' | 'initialPageParam' | 'getNextPageParam' | 'enabled' | 'select'
  >;
}

/** A paged query whose pages are lists; there is another page as long as the last one wasn't empty. */
export function usePaginatedProps<Row>({
  key,
  fetchData,
  initialPageNumber = 1,
  enabled = true,
  options,
}: PaginatedPropsInput<Row>) {
  const query = useInfiniteQuery<Row[], Error, InfiniteData<Row[], number>, QueryKey, number>({
    ...options,
    queryKey: key,
    queryFn: ({ pageParam }) => fetchData(pageParam),
    initialPageParam: initialPageNumber,
    getNextPageParam: (lastPage, pages) =>
      lastPage.length > 0 ? initialPageNumber + pages.length : undefined,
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
